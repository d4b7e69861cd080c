import type { promotions as english } from '../en/promotions';
import type { Texts } from '../texts';

export const promotions: Texts<typeof english> = {
  promo: '促销',
  news: '新闻',
  bonus: '奖金',
  'promotions and bonuses': '优惠活动与奖金',
  promotions: '优惠活动',
  bonuses: '奖金',
  'back to stock list': '返回优惠活动',
  'promotion page': '活动页面',
  freebets: '免费投注',
  'display of current promotions': '当前优惠活动将显示在这里',
  'display of freebets': '您的免费投注将显示在这里',
};
