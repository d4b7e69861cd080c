import { element } from './elements.js';

/** Names the game, and leads to the others. */
export const gameHeader = ({ texts, name, locale, leave, returnAddress, tag }) => {
  const label = element('span', { className: 'tag', textContent: tag() });
  const back = element('button', { ariaLabel: texts.back, textContent: '‹', onclick: leave });
  const node = element('header', {}, ...(leave ? [back] : []), element('h1', { textContent: name }), label);

  const address = returnAddress && new URL(returnAddress, document.baseURI);
  if (/^https?:$/.test(address?.protocol)) {
    address.searchParams.set('lang', locale);
    const link = element('a', { href: address, textContent: texts.others });
    link.addEventListener('click', (event) => {
      event.preventDefault();
      // Each page opened in a frame would cost a press of the browser's Back.
      location.replace(address);
    });
    node.append(link);
  }
  return {
    node,
    update(isFlying) {
      label.textContent = tag();
      back.disabled = isFlying;
    },
  };
};
