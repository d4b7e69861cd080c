import type { help as english } from '../en/help';
import type { Texts } from '../texts';

export const help: Texts<typeof english> = {
  'LIVE support': 'LIVE қолдау қызметі',
  'popular questions': 'Жиі қойылатын сұрақтар',
  'about us': 'Біз туралы',
  'mobile app': 'Мобильді қолданба',
  read: 'Оқу',
  'we are in social networks': 'Біз әлеуметтік желілердеміз',
  'google play': 'Google Play',
  'app store': 'App Store',
  support: 'Қолдау қызметі',
  help: 'Көмек',
  about: 'Компания туралы',
  'about company': 'Компания туралы',
  'common info': 'Жалпы ақпарат',
  faq: 'Сұрақтар мен жауаптар',
  services: 'Сервистер',
  'live-support': 'LIVE қолдау қызметі',
};
