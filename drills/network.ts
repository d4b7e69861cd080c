import axios, { AxiosError } from 'axios';

/** Sends all requests through `fetch`, which a drill answers. Loaded before the app, whose client takes it from here. */
axios.defaults.adapter = async (config) => {
  const { url = '', method, headers, data: body, validateStatus } = config;
  // Of all methods `fetch` leaves "patch" as it is, and no server knows that.
  const answer = await fetch(url, {
    method: method?.toUpperCase(),
    headers: { ...headers.toJSON(true) },
    body,
  });
  const response = {
    data: await answer.text(),
    status: answer.status,
    statusText: answer.statusText,
    headers: Object.fromEntries(answer.headers),
    config,
    request: {},
  };
  if (validateStatus?.(answer.status) ?? true) return response;
  throw new AxiosError(`Status ${answer.status}`, undefined, config, {}, response);
};
