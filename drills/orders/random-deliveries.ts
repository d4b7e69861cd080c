import { type Delivery, errorBody, NEVER } from './deliveries';
import type { Dice } from './dice';

const LATEST_RESPONSE_SECONDS = 90;
const LATEST_ARRIVAL_SECONDS = 45;

const deliveries = {
  normal: ({ between }: Dice) => {
    const arrivesAfter = between(0.05, 2);
    return { arrivesAfter, respondsAfter: arrivesAfter + between(0.05, 1) };
  },
  slow: ({ between, isOneOutOf }: Dice) => {
    const respondsAfter = between(1, isOneOutOf(2) ? 15 : LATEST_RESPONSE_SECONDS);
    return { arrivesAfter: between(0, Math.min(respondsAfter, LATEST_ARRIVAL_SECONDS)), respondsAfter };
  },
  'never answered': ({ between }: Dice) => ({ arrivesAfter: between(0.05, 2), respondsAfter: NEVER }),
  'request lost': ({ between }: Dice) => ({ respondsAfter: between(0.1, 15), status: 0 }),
  'response lost': ({ between }: Dice) => {
    const arrivesAfter = between(0, 5);
    return { arrivesAfter, respondsAfter: arrivesAfter + between(0.02, 15), status: 0 };
  },
  'connection lost, and made later': ({ between }: Dice) => {
    const respondsAfter = between(0.1, 5);
    return { arrivesAfter: respondsAfter + between(0, 20), respondsAfter, status: 0 };
  },
  'sent twice by the browser': ({ between }: Dice) => {
    const arrivesAfter = between(0.05, 3);
    const copyArrivesAfter = arrivesAfter + between(0.02, 1.5);
    return { arrivesAfter, copyArrivesAfter, respondsAfter: copyArrivesAfter + between(0.02, 2) };
  },
  'made, and answered with an error': ({ between, isOneOutOf, choose }: Dice) => {
    const arrivesAfter = between(0.05, 3);
    const isFromServer = isOneOutOf(2);
    const status = isFromServer ? 500 : Number(choose({ 502: 1, 503: 1, 504: 1 }));
    return {
      arrivesAfter,
      respondsAfter: arrivesAfter + between(0.02, 5),
      status,
      body: isFromServer ? errorBody('SERVER_ERROR') : '',
    };
  },
  'not made, and answered with an error': ({ between, isOneOutOf }: Dice) => ({
    respondsAfter: between(0.05, 5),
    status: isOneOutOf(3) ? 503 : 500,
    body: isOneOutOf(2) ? errorBody('SERVER_ERROR') : '',
  }),
  'refused, and listed as failed': ({ between }: Dice) => {
    const arrivesAfter = between(0.05, 1);
    return {
      arrivesAfter,
      revertedAfter: 0,
      respondsAfter: arrivesAfter + between(0.05, 1),
      status: 400,
      body: errorBody('BET_SUSPENDED'),
    };
  },
  'response lost, and reverted later': ({ between }: Dice) => {
    const arrivesAfter = between(0.05, 2);
    return {
      arrivesAfter,
      revertedAfter: between(1, 60),
      respondsAfter: arrivesAfter + between(0.02, 5),
      status: 0,
    };
  },
  refused: ({ between }: Dice) => ({
    respondsAfter: between(0.05, 2),
    status: 400,
    body: errorBody('BET_SUSPENDED'),
  }),
  'refused with a 401': ({ between }: Dice) => ({
    respondsAfter: between(0.05, 2),
    status: 401,
    body: errorBody('CLIENT_ERROR'),
  }),
};

/**
 * How often a request is delayed, lost, sent twice and so on. A case with the number 6 happens six times as often as a
 * case with the number 1.
 */
const weights: Record<keyof typeof deliveries, number> = {
  normal: 6,
  slow: 4,
  'never answered': 1,
  'request lost': 3,
  'response lost': 4,
  'connection lost, and made later': 2,
  'sent twice by the browser': 5,
  'made, and answered with an error': 2,
  'not made, and answered with an error': 1,
  'refused, and listed as failed': 1,
  'response lost, and reverted later': 1,
  refused: 1,
  'refused with a 401': 1,
};

export const chooseDelivery = (dice: Dice): Delivery => {
  const name = dice.choose(weights);
  return { name, ...deliveries[name](dice) };
};
