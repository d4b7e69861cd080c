import type { help as english } from '../en/help';
import type { Texts } from '../texts';

export const help: Texts<typeof english> = {
  'LIVE support': 'Чат поддержки',
  'popular questions': 'Частые вопросы',
  'about us': 'О нас',
  'mobile app': 'Мобильное приложение',
  read: 'Читать',
  'we are in social networks': 'Мы в социальных сетях',
  'google play': 'Google Play',
  'app store': 'App Store',
  support: 'Поддержка',
  help: 'Помощь',
  about: 'О компании',
  'about company': 'О компании',
  'common info': 'Общая информация',
  faq: 'Вопросы и ответы',
  services: 'Сервисы',
  'live-support': 'Чат поддержки',
};
