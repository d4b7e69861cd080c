import { element } from './elements.js';

/** Names the game, and leads back to the others. */
export const gameHeader = ({ texts, name, locale, leave, returnAddress, note }) => {
  const line = element('p', { textContent: note() });
  const node = element('header', {}, element('div', {}, element('h1', { textContent: name }), line));
  const back = element('button', { ariaLabel: texts.back, textContent: '‹', onclick: leave });
  if (leave) node.prepend(back);

  const address = returnAddress && new URL(returnAddress, document.baseURI);
  if (/^https?:$/.test(address?.protocol)) {
    address.searchParams.set('lang', locale);
    const link = element('a', { href: address, ariaLabel: texts.back, textContent: '‹' });
    link.addEventListener('click', (event) => {
      event.preventDefault();
      // Each page opened in a frame would cost a press of the browser's Back.
      location.replace(address);
    });
    node.prepend(link);
  }
  return {
    node,
    update(isFlying) {
      line.textContent = note();
      back.disabled = isFlying;
    },
  };
};
