import { pause } from './elements.js';

/**
 * Plays rounds with the money of an account. If the server refuses a request, the result contains a `refusal`. If the
 * server doesn't respond, the call fails.
 */
export const serverRounds = ({ server, roundsServer = server, token }) => {
  const send = async (base, path, body) => {
    const address = `${new URL(base, document.baseURI)}/rounds${path}?token=${encodeURIComponent(token)}`;
    // Send plain text, because browsers first ask the server for permission to send other types from a frame.
    const response = await fetch(address, body && { method: 'POST', body: JSON.stringify(body) });
    const content = await response.json();
    return response.ok ? content : { refusal: content.errors[0].code };
  };
  /** Repeats a lost request once. The round's id prevents a second bet. */
  const sendWithRetry = (...request) => send(...request).catch(() => pause(500).then(() => send(...request)));
  return {
    play: (order) => sendWithRetry(server, '', order),
    follow: (id) => sendWithRetry(roundsServer, `/${id}`),
    take: (id) => sendWithRetry(server, `/${id}/odds`, {}),
  };
};
