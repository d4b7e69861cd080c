import type { onboarding as english } from '../en/onboarding';
import type { Texts } from '../texts';

export const onboarding: Texts<typeof english> = {
  training: 'Оқыту',
  'mainPage tutorial text': 'Қолданбаның мүмкіндіктерімен танысыңыз',
  'mainPage tutorial link': 'Оқытуды бастау',
  'onboarding upcoming events': 'Жақында басталатын оқиғалар',
  'onboarding balance': 'Балансыңыз, толтыру және ақша шығару',
  'onboarding live and line': 'Жүріп жатқан және алдағы оқиғалар',
  'onboarding calendar': 'Күні бойынша оқиғалар',
  'onboarding statistics': 'Матчтар статистикасы',
  'onboarding results': 'Аяқталған оқиғалардың нәтижелері',
  'onboarding user profile': 'Профиліңіз бен жеке деректеріңіз',
  'onboarding favorites': 'Таңдаулы оқиғалар бір жерде',
  'onboarding Top Live': 'Жүріп жатқан ең танымал оқиғалар',
  'onboarding bet settings': 'Ставка баптаулары',
  'onboarding search': 'Оқиғалар мен чемпионаттарды іздеу',
  'onboarding site settings': 'Тіл, тақырып және басқа баптаулар',
  'onboarding Top Line': 'Ең танымал алдағы оқиғалар',
  'onboarding messages': 'Жаңалықтар және ставкаларыңыз туралы хабарландырулар',
  next: 'Келесі',
  skip: 'Өткізіп жіберу',
  'got it': 'Түсінікті',
  repeat: 'Қайталау',
  'onboarding microservices': 'Казино және жылдам ойындар',
};
