import dayjs from 'dayjs';
import { maskValue } from '@/core/amounts/input';
import { formatDate } from '@/core/dates/format';
import { container } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { type IToastNotificationConfig, IToastNotificationStoreTid } from '@/ui/overlays/toast';
import type { SubmittedBet } from '../orders/submitted-bet';

/** Tells the user whether a bet was placed. `outcome` is the name of the outcome that the user has bet on. */
export const notifyResult = ({ subtitle, ...message }: IToastNotificationConfig, outcome = '') =>
  container.get(IToastNotificationStoreTid).addNotification({
    ...message,
    subtitle: [outcome, subtitle].filter(Boolean).join('\n'),
    isLasting: true,
  });

/** Notifies the user that a bet wasn't placed, because there is no internet connection. */
export const notifyUnsent = (outcome?: string) => {
  const { get } = container.get(ILocalizationServiceTid);
  notifyResult(
    {
      title: get('no internet connection'),
      subtitle: get('bet not placed'),
      iconName: 'NoWifi',
      type: 'ERROR',
    },
    outcome,
  );
};

/**
 * Tells the user to check the list of bets, because the app doesn't know whether the server has accepted the new bet.
 */
export const notifyUnknown = (outcome?: string) => {
  const { get } = container.get(ILocalizationServiceTid);
  notifyResult(
    {
      title: get('bet unanswered'),
      subtitle: get('desc_bet unanswered'),
      iconName: 'LoaderLine',
      type: 'WARNING',
    },
    outcome,
  );
};

const RESULTS = {
  placed: { title: 'the bet has been successfully placed', type: 'SUCCESS' },
  notPlaced: { title: 'bet not placed', type: 'ERROR', iconName: 'Alert' },
} as const;

const BET_TYPE_TEXTS = { Ordinar: 'ordinar', Express: 'express', System: 'system' } as const;

const describeBet = ({ betType, amount }: SubmittedBet, currency = '') => {
  const { get } = container.get(ILocalizationServiceTid);
  return [get(BET_TYPE_TEXTS[betType]), get('for the amount'), maskValue(amount), currency].join(' ');
};

const describeMoment = (moment: number) =>
  formatDate(dayjs(moment), dayjs().isSame(moment, 'day') ? 'HH:mm' : 'D MMMM HH:mm');

/**
 * Returns a function that tells the user that a bet was placed, or that it wasn't. Call that function with `sentAt` if
 * the user may have sent another bet for the same amount since. The message then also contains the match and the time
 * of the bet.
 */
const createNotifier =
  (result: keyof typeof RESULTS) => (bet: SubmittedBet, currency?: string, sentAt?: number) => {
    const { get } = container.get(ILocalizationServiceTid);
    const { title, ...style } = RESULTS[result];
    const message = { ...style, title: get(title), subtitle: describeBet(bet, currency) };
    if (sentAt === undefined) notifyResult(message);
    else notifyResult({ ...message, subtitle: `${message.subtitle}, ${describeMoment(sentAt)}` }, bet.name);
  };

export const notifyPlaced = createNotifier('placed');
/** Notifies the user of a bet that was sent but never reached the server. */
export const notifyNotPlaced = createNotifier('notPlaced');
