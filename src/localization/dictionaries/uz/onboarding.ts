import type { onboarding as english } from '../en/onboarding';
import type { Texts } from '../texts';

export const onboarding: Texts<typeof english> = {
  training: "O'quv qo'llanma",
  'mainPage tutorial text': 'Ilova imkoniyatlari bilan tanishing',
  'mainPage tutorial link': "Qo'llanmani boshlash",
  'onboarding upcoming events': 'Tez orada boshlanadigan voqealar',
  'onboarding balance': "Balansingiz, to'ldirish va pul yechish",
  'onboarding live and line': 'Davom etayotgan va kelgusi voqealar',
  'onboarding calendar': "Sanalar bo'yicha voqealar",
  'onboarding statistics': "O'yinlar statistikasi",
  'onboarding results': 'Tugagan voqealar natijalari',
  'onboarding user profile': "Profilingiz va shaxsiy ma'lumotlaringiz",
  'onboarding favorites': 'Sevimli voqealar bir joyda',
  'onboarding Top Live': 'Davom etayotgan eng mashhur voqealar',
  'onboarding bet settings': 'Garov sozlamalari',
  'onboarding search': 'Voqealar va chempionatlarni qidirish',
  'onboarding site settings': 'Til, mavzu va boshqa sozlamalar',
  'onboarding Top Line': 'Eng mashhur kelgusi voqealar',
  'onboarding messages': 'Yangiliklar va garovlaringiz haqidagi bildirishnomalar',
  next: 'Keyingi',
  skip: "O'tkazib yuborish",
  'got it': 'Tushunarli',
  repeat: 'Takrorlash',
  'onboarding microservices': "Kazino va tezkor o'yinlar",
};
