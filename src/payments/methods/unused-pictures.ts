import card from '@/assets/images/finance/card.png';
import mastercard from '@/assets/images/finance/mastercard.png';
import mir from '@/assets/images/finance/mir.png';
import mobile from '@/assets/images/finance/mobile.png';
import qiwi from '@/assets/images/finance/qiwi.png';
import sber from '@/assets/images/finance/sber.png';
import visa from '@/assets/images/finance/visa.png';
import webmoney from '@/assets/images/finance/webmoney.png';
import yoomoney from '@/assets/images/finance/yoomoney.png';

/** @kept Not used by this app, but by other apps that share this code and show logos of payment systems. */
export const PAYMENT_IMG = {
  card,
  'card-partner': card,
  qiwi,
  'webmoney-light': webmoney,
  mobile,
  sber,
  yoomoney,
  mastercard,
  visa,
  mir,
} as const;
