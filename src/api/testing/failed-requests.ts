import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

/** Contains a token, so that tests notice if a failure is stored together with its request. */
const config = { headers: { Authorization: 'Bearer secret' } } as unknown as InternalAxiosRequestConfig;

/** Creates the error of a connection that broke before the response. */
export const noResponse = () => new AxiosError('Network Error', 'ERR_NETWORK', config, {});

export const createHttpError = (status: number, data: unknown, headers = {}) => {
  const response = { status, data, statusText: '', headers, config } as AxiosResponse;
  return new AxiosError(`Request failed with status code ${status}`, 'ERR_BAD', config, {}, response);
};

export const refusal = (...codes: string[]) =>
  createHttpError(400, { errors: codes.map((code) => ({ code, title: code })) });
