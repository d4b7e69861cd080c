import type { notifications as english } from '../en/notifications';
import type { Texts } from '../texts';

export const notifications: Texts<typeof english> = {
  'you have no notifications': "Sizda bildirishnomalar yo'q",
  'here you will see notifications about the results of your bets and much more':
    "Bu yerda garovlaringiz natijalari va boshqa bildirishnomalar ko'rinadi",
  notifications: 'Bildirishnomalar',
  unread: "O'qilmagan",
  'thanks for answer': 'Javobingiz uchun rahmat',
  'help be better': 'Siz bizga yaxshilanishga yordam berasiz',
  quiz: "So'rovnoma",
  'how do you like Quelmar': 'Quelmar sizga qanday?',
  'help us become better': 'Bizga yaxshilanishga yordam bering',
  'take quiz': "So'rovnomadan o'tish",
  'leave feedback': 'Fikr qoldirish',
  'display notifications': "Bildirishnomalaringiz shu yerda ko'rinadi",
  'help us improve by taking a short survey': "Qisqa so'rovnomadan o'tib, bizga yaxshilanishga yordam bering",
  feedback: 'Fikr-mulohaza',
};
