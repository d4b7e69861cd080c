import type { help as english } from '../en/help';
import type { Texts } from '../texts';

export const help: Texts<typeof english> = {
  'LIVE support': '在线客服',
  'popular questions': '常见问题',
  'about us': '关于我们',
  'mobile app': '移动应用',
  read: '阅读',
  'we are in social networks': '关注我们的社交媒体',
  'google play': 'Google Play',
  'app store': 'App Store',
  support: '客服',
  help: '帮助',
  about: '关于公司',
  'about company': '关于公司',
  'common info': '基本信息',
  faq: '常见问题',
  services: '服务',
  'live-support': '在线客服',
};
