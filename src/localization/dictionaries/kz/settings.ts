import type { settings as english } from '../en/settings';
import type { Texts } from '../texts';

export const settings: Texts<typeof english> = {
  additionally: 'Қосымша',
  'all settings': 'Барлық баптаулар',
  'dark theme': 'Қараңғы тақырып',
  language: 'Тіл',
  'basic settings': 'Негізгі баптаулар',
  change: 'Өзгерту',
  settings: 'Баптаулар',
  theme: 'Тақырып',
  'light theme by single word': 'Ашық',
  'dark theme by single word': 'Қараңғы',
  'change the language': 'Тілді өзгерту',
  'application icon': 'Қолданба белгішесі',
  warning: 'Ескерту',
  'change icon message': 'Қолданба қайта іске қосылуы мүмкін. Белгішені өзгертуді жалғастырасыз ба?',
  'change language': 'Тілді өзгерту',
  'for devs': 'Әзірлеушілерге',
  systemic: 'Жүйелік',
  'application theme': 'Қолданба тақырыбы',
  appearance: 'Сыртқы көрініс',
};
