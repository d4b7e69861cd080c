import type { settings as english } from '../en/settings';
import type { Texts } from '../texts';

export const settings: Texts<typeof english> = {
  additionally: "Qo'shimcha",
  'all settings': 'Barcha sozlamalar',
  'dark theme': "Qorong'i mavzu",
  language: 'Til',
  'basic settings': 'Asosiy sozlamalar',
  change: "O'zgartirish",
  settings: 'Sozlamalar',
  theme: 'Mavzu',
  'light theme by single word': "Yorug'",
  'dark theme by single word': "Qorong'i",
  'change the language': "Tilni o'zgartirish",
  'application icon': 'Ilova belgisi',
  warning: 'Ogohlantirish',
  'change icon message': "Ilova qayta ishga tushishi mumkin. Belgini o'zgartirishni davom ettirasizmi?",
  'change language': "Tilni o'zgartirish",
  'for devs': 'Dasturchilar uchun',
  systemic: 'Tizim',
  'application theme': 'Ilova mavzusi',
  appearance: "Tashqi ko'rinish",
};
