import type { quickBet as english } from '../en/quick-bet';
import type { Texts } from '../texts';

export const quickBet: Texts<typeof english> = {
  set: '设置',
  'quick bet': '快速投注',
  'quick bet amount': '快速投注金额',
  'clear basket': '清空投注单',
  'clear basket for quick bet': '要开启或关闭快速投注，请先清空投注单',
  'active quick bet': '激活',
  'not active quick bet': '未激活',
  'quick bet description one': '设置快速投注金额',
  'quick bet description two': '按住赔率 2 秒即可投注',
  'set up': '设置',
  'quick bet activated': '快速投注已开启',
  'ordinar amount': '单注金额{{amount}}',
  'quick bet enabled': '快速投注已开启',
  'press button 2 sec': '按住按钮2秒钟',
};
