export * from './captcha';
export { coreConfig } from './core-config';
export { basicAuthToken, req2params, req2url } from './form-request';
export { httpClient } from './http-client';
export { selectApiConfiguration } from './unused-api-configuration';
