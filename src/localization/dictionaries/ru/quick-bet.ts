import type { quickBet as english } from '../en/quick-bet';
import type { Texts } from '../texts';

export const quickBet: Texts<typeof english> = {
  set: 'Установить',
  'quick bet': 'Быстрая ставка',
  'quick bet amount': 'Сумма быстрой ставки',
  'clear basket': 'Очистить корзину',
  'clear basket for quick bet': 'Чтобы включить или выключить быструю ставку, очистите корзину',
  'active quick bet': 'Активна',
  'not active quick bet': 'Не активна',
  'quick bet description one': 'Задайте сумму быстрой ставки',
  'quick bet description two': 'Удерживайте коэффициент 2 секунды, чтобы сделать ставку',
  'set up': 'Настроить',
  'quick bet activated': 'Быстрая ставка включена',
  'ordinar amount': 'Ординар на сумму {{amount}}',
  'quick bet enabled': 'Быстрая ставка включена',
  'press button 2 sec': 'Удерживайте кнопку 2 секунды',
};
