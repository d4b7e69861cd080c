import {
  BrowserClient,
  defaultStackParser,
  eventFiltersIntegration,
  makeFetchTransport,
} from '@sentry/browser';
import type { BrowserMonitoringOptions, Fault } from './types';

/** Removes queries and fragments from addresses, because they can contain codes and access tokens. */
const shortenAddresses = (text: string) => text.replace(/(\/[^\s?#]*)[?#]\S*/g, '$1');

/** Removes what could be a secret or personal from a message. */
const hideSecrets = (message: string) =>
  // If a text isn't valid JSON, browsers quote it, and it may be a part of the server's response. Shorten long messages,
  // because the following replacements would take seconds.
  shortenAddresses((message.includes('JSON') ? message.replace(/".*"/s, '…') : message).slice(0, 1000))
    // E-mail addresses.
    .replace(/\S+@\S+/g, '…')
    // Tokens: long words with digits.
    .replace(/\b(?=[\w-]*\d)[\w-]{20,}/g, '…')
    // Codes, amounts, and the numbers of phones and cards.
    .replace(/\d([\s().-]*\d){3,}/g, '…');

let client: BrowserClient | undefined;

const start = (options: BrowserMonitoringOptions) => {
  const created = new BrowserClient({
    ...options,
    transport: makeFetchTransport,
    stackParser: defaultStackParser,
    // Leave out errors that in-app browsers and extensions are known to cause. The other usual integrations would also
    // send addresses, presses and the console's content.
    integrations: [eventFiltersIntegration()],
    sendClientReports: false,
  });
  created.init();
  return created;
};

/** Sends an error to the monitoring service. The report contains only what this function lists. */
export const send = (
  { error, screen, isUncaught, componentStack }: Fault,
  options: BrowserMonitoringOptions,
) => {
  client ??= start(options);
  const content =
    typeof error === 'string'
      ? { message: hideSecrets(error) }
      : {
          exception: {
            values: [
              {
                type: error.name,
                value: hideSecrets(error.message),
                // Chromium's stack traces begin with the message.
                stacktrace: {
                  frames: defaultStackParser(shortenAddresses((error.stack ?? '').replace(`${error}`, ''))),
                },
                mechanism: { type: 'generic', handled: !isUncaught },
              },
            ],
          },
        };
  client.captureEvent({
    ...content,
    level: 'error',
    transaction: screen,
    contexts: componentStack ? { react: { componentStack: shortenAddresses(componentStack) } } : {},
    // Tells the monitoring service which browser the user has.
    request: { headers: { 'User-Agent': navigator.userAgent } },
  });
};
