import { element } from './elements.js';

/** Shows the name of the game and the button or link that leaves it. */
export const gameHeader = ({ texts, name, locale, leave, returnAddress, note }) => {
  const line = element('p', { textContent: note() });
  const node = element('header', {}, element('div', {}, element('h1', { textContent: name }), line));
  const back = element('button', { textContent: texts.back, onclick: leave });
  if (leave) node.append(back);

  const address = returnAddress && new URL(returnAddress, document.baseURI);
  if (/^https?:$/.test(address?.protocol)) {
    address.searchParams.set('lang', locale);
    const link = element('a', { href: address, textContent: texts.back });
    link.addEventListener('click', (event) => {
      event.preventDefault();
      // Don't add another page to the browser's history, so that a single press on the browser's Back button leaves the
      // game.
      location.replace(address);
    });
    node.append(link);
  }
  return {
    node,
    update(isFlying) {
      line.textContent = note();
      back.disabled = isFlying;
    },
  };
};
