import type { betSlipSettings as english } from '../en/bet-slip-settings';
import type { Texts } from '../texts';

export const betSlipSettings: Texts<typeof english> = {
  'accept modified odds': 'Принимать изменения коэффициентов',
  always: 'Всегда',
  never: 'Никогда',
  'common settings': 'Общие настройки',
  'favorite amounts': 'Избранные суммы',
  'in currency': 'В валюте',
  'percentage of balance': '% от баланса',
  'add favorite amount': 'Добавить избранную сумму',
  add: 'Добавить',
  'remember last bet amount': 'Запоминать последнюю сумму ставки',
  'clear coupon after bet': 'Очищать корзину после ставки',
  'warn clearing coupon': 'Предупреждать перед очисткой корзины',
  'coupon settings': 'Корзина',
  'bet in one click': 'Быстрая ставка',
  'add amount': 'Добавить сумму',
  'coupon setup': 'Настройки корзины',
};
