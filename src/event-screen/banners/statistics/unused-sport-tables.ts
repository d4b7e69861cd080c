/**
 * @kept Not used by this app, but by other apps that share this code. They have special statistics for the sports with
 * these ids: boxing and mixed martial arts.
 */
export const SPORTS_WITH_STATISTICS = [107, 1001];

type ColourPair = readonly [first: string, second: string];

const fighting: ColourPair = ['#EA3434', '#800B19'];

/**
 * @kept Not used by this app, but by other apps that share this code. Contains the two colours of the gradient behind
 * the header of an event, by sport id.
 */
export const SPORT_BACKGROUNDS: Readonly<Record<number, ColourPair>> & { default: ColourPair } = {
  default: ['#A2A2A2', '#5E5E5E'],
  100: ['#109D55', '#055657'],
  101: ['#0495D9', '#273D99'],
  102: ['#EF5107', '#971102'],
  103: ['#195FF0', '#091E85'],
  104: ['#FCDB30', '#BB0000'],
  105: ['#A705A7', '#3F4A9B'],
  106: fighting,
  107: fighting,
  110: ['#DA3C40', '#8C002E'],
  1001: fighting,
};
