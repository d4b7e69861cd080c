import { CHOICES, oddsOfChoice } from '../world/games/rules.js';
import { element } from './elements.js';

const USUAL_STAKES = 10;

/** The form for the stake and, in a game that draws numbers, for the numbers to bet on. */
export const stakeForm = ({ texts, least, hasChoice, onChoice, onSend }) => {
  const stake = element('input', {
    inputMode: 'decimal',
    autocomplete: 'off',
    value: (least * USUAL_STAKES) / 100,
  });
  const read = () => Math.round(Number(stake.value.replace(/\s/g, '').replace(',', '.')) * 100) || 0;
  const times = (factor, label, text) => {
    const onclick = () => {
      stake.value = Math.max(least, Math.round(read() * factor)) / 100;
    };
    return element('button', { type: 'button', ariaLabel: label, textContent: text, onclick });
  };
  const choices = CHOICES.map((choice, index) =>
    element(
      'label',
      {},
      element('input', { type: 'radio', name: 'choice', value: choice, checked: index === 0 }),
      element(
        'span',
        {},
        `${texts.upTo} ${choice}`,
        element('b', { textContent: `×${oddsOfChoice(choice)}` }),
      ),
    ),
  );
  const fields = element(
    'fieldset',
    {},
    ...(hasChoice ? [element('div', { className: 'choices' }, ...choices)] : []),
    element(
      'div',
      { className: 'stake' },
      element('label', {}, texts.stake, stake),
      times(0.5, texts.half, '½'),
      times(2, texts.double, '×2'),
    ),
  );
  const button = element('button', { textContent: texts.play });
  const node = element('form', { noValidate: true }, fields, button);
  const readChoice = () => (hasChoice ? Number(node.elements.choice.value) : undefined);

  node.addEventListener('change', () => onChoice(readChoice()));
  node.addEventListener('submit', (event) => {
    event.preventDefault();
    onSend();
  });
  return { node, fields, button, read: () => ({ stake: read(), choice: readChoice() }) };
};
