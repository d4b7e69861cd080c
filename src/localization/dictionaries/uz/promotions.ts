import type { promotions as english } from '../en/promotions';
import type { Texts } from '../texts';

export const promotions: Texts<typeof english> = {
  promo: 'Promo',
  news: 'Yangiliklar',
  bonus: 'Bonus',
  'promotions and bonuses': 'Aksiyalar va bonuslar',
  promotions: 'Aksiyalar',
  bonuses: 'Bonuslar',
  'back to stock list': 'Aksiyalarga qaytish',
  'promotion page': 'Aksiya sahifasi',
  freebets: 'Fribetlar',
  'display of current promotions': "Joriy aksiyalar shu yerda ko'rinadi",
  'display of freebets': "Fribetlaringiz shu yerda ko'rinadi",
};
