import type { onboarding as english } from '../en/onboarding';
import type { Texts } from '../texts';

export const onboarding: Texts<typeof english> = {
  training: 'Обучение',
  'mainPage tutorial text': 'Узнайте, что умеет приложение',
  'mainPage tutorial link': 'Начать обучение',
  'onboarding upcoming events': 'События, которые скоро начнутся',
  'onboarding balance': 'Ваш баланс, пополнение и вывод средств',
  'onboarding live and line': 'События в игре и предстоящие события',
  'onboarding calendar': 'События по датам',
  'onboarding statistics': 'Статистика матчей',
  'onboarding results': 'Результаты завершенных событий',
  'onboarding user profile': 'Ваш профиль и личные данные',
  'onboarding favorites': 'Избранные события в одном месте',
  'onboarding Top Live': 'Самые популярные события в игре',
  'onboarding bet settings': 'Настройки ставок',
  'onboarding search': 'Поиск событий и чемпионатов',
  'onboarding site settings': 'Язык, тема и другие настройки',
  'onboarding Top Line': 'Самые популярные предстоящие события',
  'onboarding messages': 'Новости и уведомления о ваших ставках',
  next: 'Далее',
  skip: 'Пропустить',
  'got it': 'Понятно',
  repeat: 'Повторить',
  'onboarding microservices': 'Казино и быстрые игры',
};
