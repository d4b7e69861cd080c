import { pause } from './elements.js';

/**
 * Rounds with the money of an account. If the server refuses a request, the result contains a `refusal`. If the server
 * doesn't respond, the call fails.
 */
export const serverRounds = ({ server, roundsServer = server, token }) => {
  const send = async (base, path, body) => {
    const address = `${new URL(base, document.baseURI)}/rounds${path}?token=${encodeURIComponent(token)}`;
    // Send plain text, because browsers first ask the server for permission to send other types from a frame.
    const answer = await fetch(address, body && { method: 'POST', body: JSON.stringify(body) });
    const content = await answer.json();
    return answer.ok ? content : { refusal: content.errors[0].code };
  };
  /** Repeats a lost request once. The round's id prevents a second bet. */
  const ask = (...request) => send(...request).catch(() => pause(500).then(() => send(...request)));
  return {
    play: (order) => ask(server, '', order),
    follow: (id) => ask(roundsServer, `/${id}`),
    take: (id) => ask(server, `/${id}/odds`, {}),
  };
};
