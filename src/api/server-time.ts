import type { AxiosResponse } from 'axios';

type Answer = Pick<AxiosResponse, 'headers'>;

/**
 * What the server's clock showed at a moment of the device's, by an answer that has just come. Devices are minutes off.
 * It is rather a second too early than too late. Not a number where a browser hides the `Date` of another origin.
 */
export const getServerTime = ({ headers }: Answer, moment: number) =>
  Date.parse(headers.date) - (Date.now() - moment);
