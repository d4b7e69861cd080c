import type { settings as english } from '../en/settings';
import type { Texts } from '../texts';

export const settings: Texts<typeof english> = {
  additionally: '更多',
  'all settings': '全部设置',
  'dark theme': '深色主题',
  language: '语言',
  'basic settings': '基本设置',
  change: '更改',
  settings: '设置',
  theme: '主题',
  'light theme by single word': '浅色',
  'dark theme by single word': '深色',
  'change the language': '更改语言',
  'application icon': '应用图标',
  warning: '警告',
  'change icon message': '应用可能会重新启动。您要继续更换图标吗？',
  'change language': '更改语言',
  'for devs': '开发者选项',
  systemic: '跟随系统',
  'application theme': '应用主题',
  appearance: '外观',
};
