import type { help as english } from '../en/help';
import type { Texts } from '../texts';

export const help: Texts<typeof english> = {
  'LIVE support': "LIVE qo'llab-quvvatlash",
  'popular questions': "Ko'p so'raladigan savollar",
  'about us': 'Biz haqimizda',
  'mobile app': 'Mobil ilova',
  read: "O'qish",
  'we are in social networks': 'Biz ijtimoiy tarmoqlardamiz',
  'google play': 'Google Play',
  'app store': 'App Store',
  support: "Qo'llab-quvvatlash",
  help: 'Yordam',
  about: 'Kompaniya haqida',
  'about company': 'Kompaniya haqida',
  'common info': "Umumiy ma'lumot",
  faq: 'Savol-javoblar',
  services: 'Xizmatlar',
  'live-support': "LIVE qo'llab-quvvatlash",
};
