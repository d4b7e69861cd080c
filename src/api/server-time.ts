import type { AxiosResponse } from 'axios';

type ResponseWithHeaders = Pick<AxiosResponse, 'headers'>;

/**
 * Converts `moment` from the device's clock to the server's, because device clocks can be wrong by minutes. Call this
 * as soon as the response arrives, because its `Date` header is taken as the current time. The result may be a second
 * too early, or NaN if the browser hides this header.
 */
export const getServerTime = ({ headers }: ResponseWithHeaders, moment: number) =>
  Date.parse(headers.date) - (Date.now() - moment);
