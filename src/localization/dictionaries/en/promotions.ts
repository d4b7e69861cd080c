export const promotions = {
  promo: 'Promo',
  news: 'News',
  bonus: 'Bonus',
  'promotions and bonuses': 'Promotions and bonuses',
  promotions: 'Promotions',
  bonuses: 'Bonuses',
  'back to stock list': 'Back to promotions',
  'promotion page': 'Promotion page',
  freebets: 'Freebets',
  'display of current promotions': 'Current promotions will be displayed here',
  'display of freebets': 'Your freebets will be displayed here',
};
