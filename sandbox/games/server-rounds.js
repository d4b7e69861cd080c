import { pause } from './elements.js';

/**
 * Rounds played with the money of an account. What the server refuses comes back as a `refusal`; if it doesn't answer
 * at all, the call fails.
 */
export const serverRounds = ({ server, roundsServer = server, token }) => {
  const send = async (base, path, body) => {
    const address = `${new URL(base, document.baseURI)}/rounds${path}?token=${encodeURIComponent(token)}`;
    // Sent as plain text: anything else a stranger has to ask leave for first.
    const answer = await fetch(address, body && { method: 'POST', body: JSON.stringify(body) });
    const content = await answer.json();
    return answer.ok ? content : { refusal: content.errors[0].code };
  };
  /** A round has an id, so that whatever got lost can be sent again. */
  const ask = (...request) => send(...request).catch(() => pause(500).then(() => send(...request)));
  return {
    play: (order) => ask(server, '', order),
    follow: (id) => ask(roundsServer, `/${id}`),
    take: (id) => ask(server, `/${id}/odds`, {}),
  };
};
