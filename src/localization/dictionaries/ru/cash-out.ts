import type { cashOut as english } from '../en/cash-out';
import type { Texts } from '../texts';

export const cashOut: Texts<typeof english> = {
  'sell for': 'Продать за {{amount}}',
  'confirm sale for': 'Подтвердить продажу за',
  'bet amount has changed': 'Сумма продажи изменилась',
  sell: 'Продать',
  'update amount': 'Обновить сумму',
  'sell bet is not possible': 'Ставку нельзя продать',
  'bet successfully sold': 'Ставка успешно продана',
  'amount changed or sale not available': 'Сумма изменилась, или продажа недоступна',
  'currently impossible to sell a bet': 'Сейчас продать ставку нельзя',
  'selling bet is no available': 'Продажа ставки недоступна',
  'bet sold': 'Ставка продана',
  'sale bet': 'Продажа ставки',
  'sale bet suggestion': 'Вы действительно хотите продать эту ставку за {{amount}}?',
  'sell bet': 'Продать',
};
