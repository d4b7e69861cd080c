import type { AxiosResponse } from 'axios';

type ResponseWithHeaders = Pick<AxiosResponse, 'headers'>;

/**
 * Converts a time of the device into the server's time, because device clocks can be wrong by minutes. Must be called
 * as soon as the response arrives. The result may be a second too early, and is NaN if the browser hides the `Date`
 * header of another origin.
 */
export const getServerTime = ({ headers }: ResponseWithHeaders, moment: number) =>
  Date.parse(headers.date) - (Date.now() - moment);
