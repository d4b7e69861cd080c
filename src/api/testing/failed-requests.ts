import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

/** Nobody may store it with the failure. */
const config = { headers: { Authorization: 'Bearer secret' } } as unknown as InternalAxiosRequestConfig;

/** The connection broke before an answer came. */
export const noAnswer = () => new AxiosError('Network Error', 'ERR_NETWORK', config, {});

export const answerOf = (status: number, data: unknown, headers = {}) => {
  const response = { status, data, statusText: '', headers, config } as AxiosResponse;
  return new AxiosError(`Request failed with status code ${status}`, 'ERR_BAD', config, {}, response);
};

export const refusal = (...codes: string[]) =>
  answerOf(400, { errors: codes.map((code) => ({ code, title: code })) });
