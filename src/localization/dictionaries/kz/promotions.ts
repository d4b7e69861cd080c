import type { promotions as english } from '../en/promotions';
import type { Texts } from '../texts';

export const promotions: Texts<typeof english> = {
  promo: 'Промо',
  news: 'Жаңалықтар',
  bonus: 'Бонус',
  'promotions and bonuses': 'Акциялар мен бонустар',
  promotions: 'Акциялар',
  bonuses: 'Бонустар',
  'back to stock list': 'Акцияларға оралу',
  'promotion page': 'Акция беті',
  freebets: 'Фрибеттер',
  'display of current promotions': 'Қазіргі акциялар осы жерде көрсетіледі',
  'display of freebets': 'Фрибеттеріңіз осы жерде көрсетіледі',
};
