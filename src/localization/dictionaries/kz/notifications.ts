import type { notifications as english } from '../en/notifications';
import type { Texts } from '../texts';

export const notifications: Texts<typeof english> = {
  'you have no notifications': 'Сізде хабарландыру жоқ',
  'here you will see notifications about the results of your bets and much more':
    'Мұнда ставкаларыңыздың нәтижесі және басқа да хабарландырулар көрсетіледі',
  notifications: 'Хабарландырулар',
  unread: 'Оқылмаған',
  'thanks for answer': 'Жауабыңызға рахмет',
  'help be better': 'Сіз бізге жақсара түсуге көмектесесіз',
  quiz: 'Сауалнама',
  'how do you like Quelmar': 'Сізге Quelmar ұнайды ма?',
  'help us become better': 'Бізге жақсара түсуге көмектесіңіз',
  'take quiz': 'Сауалнамадан өту',
  'leave feedback': 'Пікір қалдыру',
  'display notifications': 'Хабарландыруларыңыз осы жерде көрсетіледі',
  'help us improve by taking a short survey': 'Қысқа сауалнамадан өтіп, бізге жақсара түсуге көмектесіңіз',
  feedback: 'Кері байланыс',
};
