import type { cashOut as english } from '../en/cash-out';
import type { Texts } from '../texts';

export const cashOut: Texts<typeof english> = {
  'sell for': '以{{amount}}出售',
  'confirm sale for': '确认出售金额',
  'bet amount has changed': '出售金额已变动',
  sell: '出售',
  'update amount': '更新金额',
  'sell bet is not possible': '此投注无法出售',
  'bet successfully sold': '投注出售成功',
  'amount changed or sale not available': '金额已变动或无法出售',
  'currently impossible to sell a bet': '暂时无法出售投注',
  'selling bet is no available': '无法出售投注',
  'bet sold': '投注已出售',
  'sale bet': '出售投注',
  'sale bet suggestion': '您确定要以{{amount}}出售此投注吗?',
  'sell bet': '出售',
};
