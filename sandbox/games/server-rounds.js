import { pause } from './elements.js';

/**
 * Lets the user play games such as the crash game with the money of an account. If the server refuses a request, the
 * result contains a `refusal`. If the server doesn't respond, the call fails.
 */
export const serverRounds = ({ server, roundsServer = server, token }) => {
  const send = async (base, path, body) => {
    const address = `${new URL(base, document.baseURI)}/rounds${path}?token=${encodeURIComponent(token)}`;
    // Send the JSON with the type "plain text". With the type "JSON", browsers would first send an extra request to ask
    // for permission (CORS preflight).
    const response = await fetch(address, body && { method: 'POST', body: JSON.stringify(body) });
    const content = await response.json();
    return response.ok ? content : { refusal: content.errors[0].code };
  };
  /** Sends a request again if no response arrives. The round's id prevents a second bet. */
  const sendWithRetry = (...request) => send(...request).catch(() => pause(500).then(() => send(...request)));
  return {
    play: (order) => sendWithRetry(server, '', order),
    follow: (id) => sendWithRetry(roundsServer, `/${id}`),
    take: (id) => sendWithRetry(server, `/${id}/odds`, {}),
  };
};
