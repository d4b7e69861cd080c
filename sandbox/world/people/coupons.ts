import type { CouponRecord } from '../types';

const DAY = 24 * 3_600_000;

type Seed = [
  status: CouponRecord['status'],
  days: number,
  name: string,
  description: string,
  payout: CouponRecord['coupon']['payout_type'],
  amount: number,
  largestPayout: number,
  left?: number,
];

/**
 * The rules for using one of the coupons. They are too long for a phone's screen, so the user must be able to scroll
 * them.
 */
const LONG_TEXT = [
  'Купон можно использовать один раз, на одну ставку.',
  'Сумма ставки равна сумме купона, разделить её нельзя.',
  'Подходят ординары и экспрессы на любой спорт, до начала матча и во время игры.',
  'Коэффициент каждого исхода — не ниже 1,5.',
  'В экспрессе не больше десяти исходов, каждый из своего матча.',
  'При выигрыше на счёт поступает чистый выигрыш, без суммы купона.',
  'Выигрыш зачисляется сразу после расчёта ставки, отыгрывать его не нужно.',
  'При возврате ставки купон считается использованным.',
  'Если матч перенесён больше чем на двое суток, ставка на него возвращается.',
  'Ставку, сделанную с купоном, нельзя продать до окончания матча.',
  'Купон нельзя объединить с другими купонами или с бонусным счётом.',
  'Купон нельзя передать другому игроку или обменять на деньги.',
  'Купон действует в валюте счёта, на который он выдан.',
  'После окончания срока неиспользованный купон сгорает.',
  'Если правила нарушены, ставка с купоном отменяется.',
  'Вопросы о купоне решает служба поддержки.',
]
  .map((rule, index) => `${index + 1}. ${rule}`)
  .join('\n');

/** Vouchers for free bets, at least one in each status. Their texts exist in Russian only. */
const seeds: readonly Seed[] = [
  [
    'CREATED',
    6,
    'Фрибет новичка',
    'Ставка на любой матч. Выплачивается чистый выигрыш.',
    'WIN_AMOUNT',
    200_000,
    1_000_000,
    150_000,
  ],
  ['CREATED', 2, 'Купон на экспресс', 'Выплачивается сумма купона.', 'COUPON_PAYOUT', 100_000, 0],
  ['USED', -3, 'Купон выходного дня', 'Ставка на футбол в субботу.', 'WIN_AMOUNT', 150_000, 500_000],
  ['EXPIRED', -10, 'Фрибет на теннис', 'Ставка на теннисный матч.', 'WIN_AMOUNT', 50_000, 0],
  [
    'RESTRICTION_FAILED',
    5,
    'Купон на хоккей',
    'Только после трёх ставок на хоккей.',
    'COUPON_PAYOUT',
    300_000,
    0,
  ],
  ['UNKNOWN', 5, 'Подарок', 'Условия уточняются.', 'COUPON_PAYOUT', 10_000, 0],
  ['USED', -2, 'Купон на баскетбол', 'Выплачивается сумма купона.', 'COUPON_PAYOUT', 80_000, 0],
  ['CREATED', 23 / 24, 'Купон последнего дня', LONG_TEXT, 'WIN_AMOUNT', 120_000, 600_000],
];

export const testCoupons = (now: number, currencyId: number): CouponRecord[] =>
  seeds.map(([status, days, name, description, payout, amount, maxPayout, left], index) => ({
    id: String(60_001 + index),
    status,
    possibleAmount: left,
    expiredAt: new Date(now + days * DAY).toISOString(),
    coupon: {
      name,
      description,
      payout_type: payout,
      amount,
      currency_restrictions: [{ currency_id: currencyId, maxPayout }],
    },
  }));
