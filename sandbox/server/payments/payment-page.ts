import { html, raw } from 'hono/html';
import { framePage, type Page } from '../authorization/frame-page';
import { type PageAppearance, page } from '../page';

const TEXTS = {
  en: {
    title: 'Payment',
    amount: 'Amount',
    fee: 'Commission',
    total: 'Total',
    pay: 'Pay',
    cancel: 'Cancel',
    waiting: 'Waiting for the bank…',
    waitingDetail: 'This takes up to 20 seconds. You can close the page: the money arrives all the same.',
    over: 'This payment has expired',
    overDetail: 'No money was taken.',
    back: 'Back',
    returning: 'One moment…',
  },
  ru: {
    title: 'Оплата',
    amount: 'Сумма',
    fee: 'Комиссия',
    total: 'Итого',
    pay: 'Оплатить',
    cancel: 'Отменить',
    waiting: 'Ждём ответа банка…',
    waitingDetail: 'Это займёт до 20 секунд. Страницу можно закрыть: деньги всё равно придут.',
    over: 'Срок оплаты истёк',
    overDetail: 'Деньги не списаны.',
    back: 'Назад',
    returning: 'Одну минуту…',
  },
};

const STYLE = raw(`<style>
  dl { display: grid; grid-template-columns: auto auto; gap: 12px; margin: 0 0 24px; }
  dt { color: var(--quiet); }
  dd { margin: 0; text-align: right; overflow-wrap: anywhere; }
  .quiet { background: none; color: var(--text); }
</style>`);

/** Submits the form with the attribute `data-repeated` once a second, to check the payment's status. */
const REPEAT = raw(`<script>
  setInterval(() => document.querySelector('form[data-repeated]:not(:has(:disabled))')?.requestSubmit(), 1000);
</script>`);

const textsOf = ({ russian }: PageAppearance) => (russian ? TEXTS.ru : TEXTS.en);

export interface Bill {
  /** The amount as text with its currency, such as "500.00 ₸". */
  amount: string;
  fee: string;
  total: string;
  /** What the user pays for, such as "Account top-up". */
  description?: string;
}

const answerForm = (answer: 'pay' | 'cancel', button: unknown, repeated = false) =>
  html`<form method="post" ${repeated ? 'data-repeated' : ''}>
    <input type="hidden" name="answer" value="${answer}" />
    ${button}
  </form>`;

export function billPage(look: PageAppearance, { amount, fee, total, description }: Bill): Page {
  const texts = textsOf(look);
  return framePage(
    look,
    texts.title,
    html`${STYLE}
      ${description ? html`<p id="description">${description}</p>` : ''}
      <dl>
        <dt>${texts.amount}</dt><dd>${amount}</dd>
        <dt>${texts.fee}</dt><dd>${fee}</dd>
        <dt>${texts.total}</dt><dd>${total}</dd>
      </dl>
      ${answerForm('pay', html`<button>${texts.pay}</button>`)}
      ${answerForm('cancel', html`<button class="quiet">${texts.cancel}</button>`)}
      ${REPEAT}`,
  );
}

export function waitingPage(look: PageAppearance): Page {
  const texts = textsOf(look);
  const button = html`<button class="quiet">${texts.waiting}</button>`;
  return framePage(
    look,
    texts.title,
    html`${STYLE}<p>${texts.waitingDetail}</p>${answerForm('pay', button, true)}${REPEAT}`,
  );
}

export function overPage(look: PageAppearance, returnAddress: string): Page {
  const texts = textsOf(look);
  return framePage(
    look,
    texts.over,
    html`<p>${texts.overDetail}</p><nav><a href="${returnAddress}">${texts.back}</a></nav>`,
  );
}

/**
 * The page that the app's iframe shows after a payment in a browser. The app recognises its address and closes the
 * iframe.
 */
export const returnPage = (look: PageAppearance): Page => page(look, textsOf(look).returning, '');
