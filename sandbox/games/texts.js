const TEXTS = {
  en: {
    stake: 'Stake',
    half: 'Half the stake',
    double: 'Double the stake',
    upTo: 'Up to',
    play: 'Play',
    take: (sum) => `Take ${sum}`,
    won: (sum) => `You won ${sum}`,
    flying: 'Take it before it flies off',
    flownOff: 'It has flown off',
    missed: (number) => `It was ${number}. Better luck next time`,
    flightRules: 'The odds climb until it flies off. Take them before that.',
    drawRules: 'One of 20 numbers is drawn. How far up do you bet?',
    guest: 'Log in to play for money',
    demo: 'Demo',
    back: 'All games',
    again: 'Try again',
    noAnswer: 'No answer from the server. Please try again.',
    refusals: {
      BETS_AMOUNT_LESS_THAN_ALLOWED: (least) => `The smallest stake is ${least}`,
      BETS_INSUFFICIENT_BALANCE: () => 'You don’t have that much',
      CLIENT_BETS_BLOCK: () => 'You can’t place bets',
      UNKNOWN_PARTNER: () => 'This game can’t be opened from here',
      SESSION_OVER: () => 'This game is over for now. Please open it again.',
    },
  },
  ru: {
    stake: 'Ставка',
    half: 'Половина ставки',
    double: 'Удвоить ставку',
    upTo: 'До',
    play: 'Играть',
    take: (sum) => `Забрать ${sum}`,
    won: (sum) => `Вы выиграли ${sum}`,
    flying: 'Заберите, пока не улетел',
    flownOff: 'Улетел',
    missed: (number) => `Выпало ${number}. Повезёт в следующий раз`,
    flightRules: 'Коэффициент растёт, пока полёт не прервётся. Успейте забрать.',
    drawRules: 'Выпадет одно из 20 чисел. До какого ставите?',
    guest: 'Войдите, чтобы играть на деньги',
    demo: 'Демо',
    back: 'Все игры',
    again: 'Ещё раз',
    noAnswer: 'Сервер не отвечает. Попробуйте ещё раз.',
    refusals: {
      BETS_AMOUNT_LESS_THAN_ALLOWED: (least) => `Наименьшая ставка — ${least}`,
      BETS_INSUFFICIENT_BALANCE: () => 'Столько у вас нет',
      CLIENT_BETS_BLOCK: () => 'Вы не можете делать ставки',
      UNKNOWN_PARTNER: () => 'Отсюда эту игру не открыть',
      SESSION_OVER: () => 'Сеанс игры завершён. Откройте её снова.',
    },
  },
};

/** Returns the language in which to show the games: Russian if the app uses it, otherwise English. */
export const localeOf = (language) => (/^ru\b/.test(language ?? '') ? 'ru' : 'en');

export const textsIn = (locale) => TEXTS[locale];

/** Returns a function that formats an amount of this currency. The amount is given in hundredths. */
export const moneyIn = (locale, currency) => (sum) =>
  (sum / 100).toLocaleString(locale, {
    style: 'currency',
    currency,
    currencyDisplay: 'narrowSymbol',
    minimumFractionDigits: sum % 100 === 0 ? 0 : 2,
  });
