import type { settings as english } from '../en/settings';
import type { Texts } from '../texts';

export const settings: Texts<typeof english> = {
  additionally: 'Дополнительно',
  'all settings': 'Все настройки',
  'dark theme': 'Темная тема',
  language: 'Язык',
  'basic settings': 'Основные настройки',
  change: 'Изменить',
  settings: 'Настройки',
  theme: 'Тема',
  'light theme by single word': 'Светлая',
  'dark theme by single word': 'Темная',
  'change the language': 'Сменить язык',
  'application icon': 'Иконка приложения',
  warning: 'Предупреждение',
  'change icon message': 'Приложение может перезапуститься. Хотите продолжить смену иконки?',
  'change language': 'Сменить язык',
  'for devs': 'Для разработчиков',
  systemic: 'Системная',
  'application theme': 'Тема приложения',
  appearance: 'Внешний вид',
};
