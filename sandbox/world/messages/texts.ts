import { nameIn } from '../names/names';
import { getWithdrawalFee } from '../payments/methods';
import { currencies } from '../reference/money';
import type { Account, Bet, Deposit, Locale, Names, Withdrawal } from '../types';

export interface Text {
  header: string;
  text: string;
}

export type Write = (locale: Locale) => Text;

type Texts = Required<Names>;

const fill = (text: string, values: Record<string, string>) =>
  text.replace(/\{(\w+)\}/g, (_, name: string) => values[name] ?? '');

const write =
  (header: Names, text: Names, values: Record<string, string> = {}): Write =>
  (locale) => ({ header: fill(nameIn(locale, header), values), text: fill(nameIn(locale, text), values) });

/** Formats an amount of money, for example 123450 hundredths as "1 234,5 ₸". */
const sumOf = (hundredths: number, { currencyId }: Account) => {
  const symbol = currencies.find(({ id }) => id === currencyId)?.symbol;
  return `${(hundredths / 100).toLocaleString('ru')}\u00a0${symbol}`;
};

const betHeaders: Partial<Record<Bet['status'], Texts>> = {
  WON: {
    ru: 'Ставка №{number} выиграла',
    en: 'Bet No. {number} has won',
    kz: '№{number} ставка ұтты',
    uz: '№{number} garov yutdi',
    cn: '投注 {number} 已赢',
  },
  LOST: {
    ru: 'Ставка №{number} проиграла',
    en: 'Bet No. {number} has lost',
    kz: '№{number} ставка ұтылды',
    uz: '№{number} garov yutqazdi',
    cn: '投注 {number} 已输',
  },
  RETURNED: {
    ru: 'Возврат ставки №{number}',
    en: 'Bet No. {number} is void',
    kz: '№{number} ставка қайтарылды',
    uz: '№{number} garov qaytarildi',
    cn: '投注 {number} 已退回',
  },
  CANCELED: {
    ru: 'Ставка №{number} отменена',
    en: 'Bet No. {number} is cancelled',
    kz: '№{number} ставкадан бас тартылды',
    uz: '№{number} garov bekor qilindi',
    cn: '投注 {number} 已取消',
  },
};

const paid: Texts = {
  ru: 'Сумма ставки: {stake}. Зачислено на счёт: {amount}.',
  en: 'Stake: {stake}. Paid into your account: {amount}.',
  kz: 'Ставка сомасы: {stake}. Шотқа түсті: {amount}.',
  uz: 'Garov miqdori: {stake}. Hisobga tushdi: {amount}.',
  cn: '投注金额：{stake}。已存入账户：{amount}。',
};
const unpaid: Texts = {
  ru: 'Сумма ставки: {stake}.',
  en: 'Stake: {stake}.',
  kz: 'Ставка сомасы: {stake}.',
  uz: 'Garov miqdori: {stake}.',
  cn: '投注金额：{stake}。',
};

/** Returns the message about a settled bet, or undefined if the bet is running or was cashed out. */
export function aboutBet({ status, number, stake, amount }: Bet, account: Account): Write | undefined {
  const header = betHeaders[status];
  const values = {
    number: String(number),
    stake: sumOf(stake, account),
    amount: sumOf(amount, account),
  };
  return header && write(header, amount > 0 ? paid : unpaid, values);
}

export const aboutDeposit = ({ amount }: Deposit, account: Account): Write =>
  write(
    {
      ru: 'Счёт пополнен',
      en: 'Deposit received',
      kz: 'Шот толтырылды',
      uz: 'Hisob to‘ldirildi',
      cn: '存款已到账',
    },
    {
      ru: 'На счёт поступило {amount}.',
      en: '{amount} have arrived in your account.',
      kz: 'Шотқа {amount} түсті.',
      uz: 'Hisobga {amount} tushdi.',
      cn: '{amount} 已存入您的账户。',
    },
    { amount: sumOf(amount, account) },
  );

export const aboutWithdrawal = (withdrawal: Withdrawal, account: Account): Write => {
  const { status, amount } = withdrawal;
  const fee = getWithdrawalFee(withdrawal);
  return status === 'FAILED'
    ? write(
        {
          ru: 'Вывод отклонён',
          en: 'Withdrawal refused',
          kz: 'Ақша шығару қабылданбады',
          uz: 'Pul yechish rad etildi',
          cn: '提款被拒绝',
        },
        {
          ru: '{amount} снова на вашем счёте.',
          en: '{amount} are back in your account.',
          kz: '{amount} шотыңызға қайтарылды.',
          uz: '{amount} hisobingizga qaytarildi.',
          cn: '{amount} 已退回您的账户。',
        },
        { amount: sumOf(amount, account) },
      )
    : write(
        {
          ru: 'Вывод выполнен',
          en: 'Withdrawal completed',
          kz: 'Ақша шығарылды',
          uz: 'Pul yechildi',
          cn: '提款已完成',
        },
        {
          ru: 'Мы отправили вам {amount}. Комиссия: {fee}.',
          en: 'We have sent you {amount}. Commission: {fee}.',
          kz: 'Сізге {amount} жіберілді. Комиссия: {fee}.',
          uz: 'Sizga {amount} yuborildi. Komissiya: {fee}.',
          cn: '我们已向您汇出 {amount}。手续费：{fee}。',
        },
        { amount: sumOf(amount - fee, account), fee: sumOf(fee, account) },
      );
};

/** The daily messages to all users. One is sent each noon, in this order. */
export const broadcasts: readonly Write[] = [
  write(
    {
      ru: 'Матчи дня',
      en: 'Matches of the day',
      kz: 'Күн матчтары',
      uz: 'Kun o‘yinlari',
      cn: '今日比赛',
    },
    {
      ru: 'Сегодня в линии десятки матчей. Главные из них — на главном экране.',
      en: 'Dozens of matches are on today. The top ones are on the home screen.',
      kz: 'Бүгін ондаған матч бар. Ең бастылары — басты экранда.',
      uz: 'Bugun o‘nlab o‘yinlar bor. Eng muhimlari — bosh ekranda.',
      cn: '今天有数十场比赛，重点赛事就在首页。',
    },
  ),
  write(
    {
      ru: 'Ставьте с умом',
      en: 'Bet with a cool head',
      kz: 'Ақылмен ойнаңыз',
      uz: 'O‘ylab tiking',
      cn: '理性投注',
    },
    {
      ru: 'Игра — это отдых. Ставьте только то, что готовы проиграть.',
      en: 'A game is for fun. Stake only what you can afford to lose.',
      kz: 'Ойын — демалыс. Ұтылуға дайын соманы ғана тігіңіз.',
      uz: 'O‘yin — dam olish. Faqat yutqazishga tayyor summani tiking.',
      cn: '游戏只为娱乐，请量力而行。',
    },
  ),
  write(
    {
      ru: 'Защитите счёт',
      en: 'Protect your account',
      kz: 'Шотыңызды қорғаңыз',
      uz: 'Hisobingizni himoyalang',
      cn: '保护您的账户',
    },
    {
      ru: 'Включите код-пароль в разделе «Безопасность».',
      en: 'Turn on the passcode under “Security”.',
      kz: '«Қауіпсіздік» бөлімінде код-құпиясөзді қосыңыз.',
      uz: '“Xavfsizlik” bo‘limida kod-parolni yoqing.',
      cn: '在“安全”中开启密码锁。',
    },
  ),
];
