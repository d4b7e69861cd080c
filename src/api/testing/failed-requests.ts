import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

/** The headers of a request that fails. A test checks that the app stores the error without this token. */
const config = { headers: { Authorization: 'Bearer secret' } } as unknown as InternalAxiosRequestConfig;

/** Creates the error of a connection that broke before the response. */
export const noResponse = () => new AxiosError('Network Error', 'ERR_NETWORK', config, {});

export const createHttpError = (status: number, data: unknown, headers = {}) => {
  const response = { status, data, statusText: '', headers, config } as AxiosResponse;
  return new AxiosError(`Request failed with status code ${status}`, 'ERR_BAD', config, {}, response);
};

export const refusal = (...codes: string[]) =>
  createHttpError(400, { errors: codes.map((code) => ({ code, title: code })) });
