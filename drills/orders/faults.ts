import type { Dice } from './dice';

/** What becomes of an order on its way. All times are in seconds after it has left. */
export interface Journey {
  name: string;
  /** When it reaches the server; never, if not told. */
  arrives?: number;
  /** When a copy reaches it that the browser sends by itself: of the two, only this one's answer is heard. */
  copyArrives?: number;
  /** How long after it was done the server gives the money back. Sales are final, and never done then. */
  undone?: number;
  /** When the app hears of it. */
  heard: number;
  /** What it hears instead of the server's answer: a status, or 0 for a connection that breaks. */
  as?: number;
  /** The body that goes with the status. */
  body?: string;
}

export const errorBody = (code: string) =>
  JSON.stringify({ errors: [{ code, title: code, detail: '', reasons: [] }] });

const LATEST_ANSWER = 90;
/** The app gives up long before. */
export const NEVER = 600;
/** The server is done with an order after so long. */
const LONGEST_WORK = 45;

const journeys = {
  fine: ({ between }: Dice) => {
    const arrives = between(0.05, 2);
    return { arrives, heard: arrives + between(0.05, 1) };
  },
  late: ({ between, isOneIn }: Dice) => {
    const heard = between(1, isOneIn(2) ? 15 : LATEST_ANSWER);
    return { arrives: between(0, Math.min(heard, LONGEST_WORK)), heard };
  },
  'never answered': ({ between }: Dice) => ({ arrives: between(0.05, 2), heard: NEVER }),
  'cut before the server': ({ between }: Dice) => ({ heard: between(0.1, 15), as: 0 }),
  'cut after the server': ({ between }: Dice) => {
    const arrives = between(0, 5);
    return { arrives, heard: arrives + between(0.02, 15), as: 0 };
  },
  'cut, and done later': ({ between }: Dice) => {
    const heard = between(0.1, 5);
    return { arrives: heard + between(0, 20), heard, as: 0 };
  },
  'sent again by the browser': ({ between }: Dice) => {
    const arrives = between(0.05, 3);
    const copyArrives = arrives + between(0.02, 1.5);
    return { arrives, copyArrives, heard: copyArrives + between(0.02, 2) };
  },
  'done, and answered by an error': ({ between, isOneIn }: Dice) => {
    const arrives = between(0.05, 3);
    const isOwn = isOneIn(2);
    const as = isOwn ? 500 : isOneIn(2) ? 502 : 504;
    return { arrives, heard: arrives + between(0.02, 5), as, body: isOwn ? errorBody('SERVER_ERROR') : '' };
  },
  'not done, and answered by an error': ({ between, isOneIn }: Dice) => ({
    heard: between(0.05, 5),
    as: 500,
    body: isOneIn(2) ? errorBody('SERVER_ERROR') : '',
  }),
  'listed, though refused': ({ between }: Dice) => {
    const arrives = between(0.05, 1);
    return {
      arrives,
      undone: 0,
      heard: arrives + between(0.05, 1),
      as: 400,
      body: errorBody('BET_SUSPENDED'),
    };
  },
  'cut, and undone later': ({ between }: Dice) => {
    const arrives = between(0.05, 2);
    return { arrives, undone: between(1, 60), heard: arrives + between(0.02, 5), as: 0 };
  },
  refused: ({ between }: Dice) => ({ heard: between(0.05, 2), as: 400, body: errorBody('BET_SUSPENDED') }),
  'answered by 401': ({ between }: Dice) => ({
    heard: between(0.05, 2),
    as: 401,
    body: errorBody('CLIENT_ERROR'),
  }),
};

const weights: Record<keyof typeof journeys, number> = {
  fine: 6,
  late: 4,
  'never answered': 1,
  'cut before the server': 3,
  'cut after the server': 4,
  'cut, and done later': 2,
  'sent again by the browser': 5,
  'done, and answered by an error': 2,
  'not done, and answered by an error': 1,
  'listed, though refused': 1,
  'cut, and undone later': 1,
  refused: 1,
  'answered by 401': 1,
};

export const chooseJourney = (dice: Dice): Journey => {
  const name = dice.choose(weights);
  return { name, ...journeys[name](dice) };
};
