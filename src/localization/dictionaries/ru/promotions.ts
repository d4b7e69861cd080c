import type { promotions as english } from '../en/promotions';
import type { Texts } from '../texts';

export const promotions: Texts<typeof english> = {
  promo: 'Промо',
  news: 'Новости',
  bonus: 'Бонус',
  'promotions and bonuses': 'Акции и бонусы',
  promotions: 'Акции',
  bonuses: 'Бонусы',
  'back to stock list': 'К списку акций',
  'promotion page': 'Страница акции',
  freebets: 'Фрибеты',
  'display of current promotions': 'Здесь будут отображаться актуальные акции',
  'display of freebets': 'Здесь будут отображаться ваши фрибеты',
};
