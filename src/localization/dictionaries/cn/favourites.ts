import type { favourites as english } from '../en/favourites';
import type { Texts } from '../texts';

export const favourites: Texts<typeof english> = {
  'to favorites': '加入收藏',
  favorite: '收藏',
  favorites: '收藏',
  'clear favorite': '清空收藏',
  'event added to favorites': '赛事已加入收藏',
  'event removed from favorites': '赛事已从收藏中移除',
  'log in or sign up to favorite an event': '请登录或注册，以便将赛事加入收藏',
  'display favorite events': '您收藏的赛事将显示在这里',
  'display favorite markets': '您收藏的盘口将显示在这里',
};
