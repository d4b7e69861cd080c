import type { quickBet as english } from '../en/quick-bet';
import type { Texts } from '../texts';

export const quickBet: Texts<typeof english> = {
  set: "O'rnatish",
  'quick bet': 'Tezkor garov',
  'quick bet amount': 'Tezkor garov miqdori',
  'clear basket': 'Savatni tozalash',
  'clear basket for quick bet': "Tezkor garovni yoqish yoki o'chirish uchun savatni tozalang",
  'active quick bet': 'Faol',
  'not active quick bet': 'Faol emas',
  'quick bet description one': 'Tezkor garov miqdorini belgilang',
  'quick bet description two': 'Garov tikish uchun koeffitsiyentni 2 soniya ushlab turing',
  'set up': 'Sozlash',
  'quick bet activated': 'Tezkor garov yoqilgan',
  'ordinar amount': '{{amount}} miqdoriga ordinar',
  'quick bet enabled': 'Tezkor garov yoqilgan',
  'press button 2 sec': 'Tugmani 2 soniya ushlab turing',
};
