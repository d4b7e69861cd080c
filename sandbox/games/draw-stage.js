import { element } from './elements.js';

const NUMBERS = 20;

export const drawStage = () => {
  const balls = Array.from({ length: NUMBERS }, (_, index) => element('li', { textContent: index + 1 }));
  const node = element('ol', { className: 'stage drum' }, ...balls);
  return {
    node,
    /** The player bets that the drawn number is at most `choice`. Marks all numbers with which this bet wins. */
    mark(choice) {
      balls.forEach((ball, index) => {
        ball.classList.toggle('marked', index < choice);
      });
    },
    show({ status, number }) {
      node.dataset.status = status;
      balls.forEach((ball, index) => {
        ball.classList.toggle('drawn', index + 1 === number);
      });
    },
  };
};
