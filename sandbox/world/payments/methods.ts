import { nameIn, words } from '../names/names';
import { systemCurrencies } from '../reference/money';
import type {
  Coin,
  Locale,
  Names,
  PaymentGroupRecord,
  PaymentLimits,
  PaymentMethodRecord,
  PaymentOrder,
  WithdrawalParameterType,
} from '../types';

const groupNames: readonly Names[] = [
  words('Bank cards', 'Банковские карты', 'Банк карталары', 'Bank kartalari', '银行卡'),
  words('E-wallets', 'Электронные кошельки', 'Электрондық әмияндар', 'Elektron hamyonlar', '电子钱包'),
  words('Cryptocurrency', 'Криптовалюта', 'Криптовалюта', 'Kriptovalyuta', '加密货币'),
  words('Mobile phone', 'Мобильный телефон', 'Ұялы телефон', 'Mobil telefon', '手机支付'),
  // The server sends this group for withdrawals, too, although no withdrawal is paid in cash. The app must hide it there.
  words('Cash', 'Наличные', 'Қолма-қол ақша', 'Naqd pul', '现金'),
];

const [CARDS, WALLETS, COINS, PHONES, CASH] = [1, 2, 3, 4, 5] as const;

const card = words('Bank card', 'Банковская карта', 'Банк картасы', 'Bank kartasi', '银行卡');
const bankAccount = words('Bank account', 'Банковский счёт', 'Банк шоты', 'Bank hisobi', '银行账户');
const phone = words('Mobile phone', 'Мобильный телефон', 'Ұялы телефон', 'Mobil telefon', '手机');
const cardNumber = words('Card number', 'Номер карты', 'Карта нөмірі', 'Karta raqami', '卡号');
const phoneNumber = words('Phone number', 'Номер телефона', 'Телефон нөмірі', 'Telefon raqami', '电话号码');
const walletNumber = words('Wallet number', 'Номер кошелька', 'Әмиян нөмірі', 'Hamyon raqami', '钱包号码');
const coinAddress = words(
  'Wallet address',
  'Адрес кошелька',
  'Әмиян мекенжайы',
  'Hamyon manzili',
  '钱包地址',
);
const terminal = words('Cash terminal', 'Терминал', 'Терминал', 'Terminal', '现金终端');
const byMail = words(
  'Transfer by e-mail',
  'Перевод по e-mail',
  'E-mail арқылы аударым',
  'E-mail orqali o‘tkazma',
  '电子邮件转账',
);

export interface Method {
  id: number;
  group: number;
  names: Names;
  /** The fee in per cent. It is added to deposits and deducted from withdrawals. */
  fee: number;
  disabled?: boolean;
  /** What the user must enter to receive a withdrawal, such as a card number. The first parameter is the account. */
  parameters?: readonly { type: WithdrawalParameterType; name: string; shownAs: Names }[];
  coin?: Coin;
  /** True if the user gets a code, and pays with it at a cash terminal. */
  hasCode?: boolean;
  hasNoMaximum?: boolean;
}

const brand = (name: string) => words(name, name);

/**
 * The payment methods for deposits, such as bank cards. The wallet addresses of the cryptocurrencies are invalid, so
 * that nobody can send real money there.
 */
export const depositMethods: readonly Method[] = [
  { id: 3922, group: CARDS, names: card, fee: 0 },
  { id: 3941, group: WALLETS, names: brand('Kwitum'), fee: 2.5 },
  { id: 4028, group: PHONES, names: phone, fee: 3 },
  {
    ...{ id: 3966, group: COINS, names: brand('Bitcoin'), fee: 0 },
    coin: { code: 'BTC', least: 0.0002, address: 'bc1qyxx823p4znzylzj4ytsmnpxlyaqpadks0ymsv5' },
  },
  {
    ...{ id: 3951, group: COINS, names: brand('Litecoin'), fee: 0 },
    coin: { code: 'LTC', least: 0.05, address: 'ltc1qjsxrpn98gue70cce2js72m5qsmwrufyqgkh7d4' },
  },
  {
    ...{ id: 3963, group: COINS, names: brand('USDT TRC-20'), fee: 0 },
    coin: { code: 'USDT', least: 10, address: 'THAsCFEmy4fGAUWBy2VCj9aDRjpGKj3Hm4' },
  },
  { id: 3973, group: COINS, names: brand('Ethereum'), fee: 0, disabled: true },
  { id: 4101, group: CASH, names: terminal, fee: 0, hasCode: true },
  { id: 4043, group: CARDS, names: bankAccount, fee: 0, hasNoMaximum: true },
  {
    ...{ id: 4102, group: COINS, names: brand('Toncoin'), fee: 0 },
    coin: {
      code: 'TON',
      least: 1,
      address: 'UQx5vEwqkPp0bWcMvYd8eLrGsTnJ2ZaHfKoQiUy3XtN7mB4A',
      memo: '70010001',
    },
  },
];

export const withdrawalMethods: readonly Method[] = [
  {
    ...{ id: 3931, group: CARDS, names: card, fee: 2.5 },
    parameters: [{ type: 'METHOD_PARAMETER_CARD_NUMBER', name: 'card_number', shownAs: cardNumber }],
  },
  {
    ...{ id: 4043, group: CARDS, names: bankAccount, fee: 0 },
    parameters: [{ type: 'METHOD_PARAMETER_IBAN', name: 'iban', shownAs: words('IBAN', 'IBAN') }],
  },
  {
    ...{ id: 3941, group: WALLETS, names: brand('Kwitum'), fee: 0 },
    parameters: [{ type: 'METHOD_PARAMETER_ACCOUNT_NUMBER', name: 'wallet', shownAs: walletNumber }],
  },
  {
    ...{ id: 4041, group: WALLETS, names: byMail, fee: 3 },
    parameters: [{ type: 'METHOD_PARAMETER_EMAIL', name: 'email', shownAs: words('E-mail', 'E-mail') }],
  },
  {
    ...{ id: 4006, group: COINS, names: brand('Litecoin'), fee: 0 },
    parameters: [{ type: 'METHOD_PARAMETER_STRING', name: 'address', shownAs: coinAddress }],
  },
  {
    ...{ id: 4028, group: PHONES, names: phone, fee: 3 },
    parameters: [{ type: 'METHOD_PARAMETER_PHONE_NUMBER', name: 'phone', shownAs: phoneNumber }],
  },
  {
    ...{ id: 4102, group: COINS, names: brand('Toncoin'), fee: 0, hasNoMaximum: true },
    parameters: [
      { type: 'METHOD_PARAMETER_STRING', name: 'address', shownAs: coinAddress },
      { type: 'METHOD_PARAMETER_STRING', name: 'memo', shownAs: brand('Memo') },
    ],
  },
];

/** Returns the fee for a withdrawal, in the same unit as its amount. */
export const getWithdrawalFee = ({ methodId, amount }: PaymentOrder) => {
  const method = withdrawalMethods.find(({ id }) => id === methodId);
  return Math.round((amount * (method?.fee ?? 0)) / 100);
};

/**
 * In tenge, deposits are limited to 500 to 300,000, and withdrawals to 1,000 to 500,000. The limits in other currencies
 * have about the same value.
 */
const allLimits: readonly PaymentLimits[] = systemCurrencies.map(({ currency, min_bet }) => ({
  currencyId: currency.id,
  minPayment: min_bet * 10,
  maxPayment: min_bet * 6_000,
  minWithdraw: min_bet * 20,
  maxWithdraw: min_bet * 10_000,
}));

const limitsIn = (currencyId: number): PaymentLimits[] =>
  allLimits.toSorted((a, b) => Number(b.currencyId === currencyId) - Number(a.currencyId === currencyId));

export const groupRecords = (locale: Locale): PaymentGroupRecord[] =>
  groupNames.map((names, index) => ({ id: index + 1, name: nameIn(locale, names) }));

/** Returns the limits of a payment method. A maximum of 0 means that there is none. */
export const limitsOf = ({ hasNoMaximum }: Method, currencyId: number) =>
  limitsIn(currencyId).map((limits) => ({
    ...limits,
    ...(hasNoMaximum && { maxPayment: 0, maxWithdraw: 0 }),
  }));

export const methodRecord = (method: Method, currencyId: number, locale: Locale): PaymentMethodRecord => ({
  id: method.id,
  name: nameIn(locale, method.names),
  providerId: method.group * 10,
  group_id: method.group,
  enabled: !method.disabled,
  fee: method.fee,
  require_transaction: !method.coin,
  currencyList: limitsOf(method, currencyId),
  withdraw_params: (method.parameters ?? []).map(({ type, name, shownAs }) => ({
    type,
    name,
    displayed_name: nameIn(locale, shownAs),
  })),
});
