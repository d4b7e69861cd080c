import { element } from './elements.js';

const NUMBERS = 20;

export const drawStage = () => {
  const balls = Array.from({ length: NUMBERS }, (_, place) => element('li', { textContent: place + 1 }));
  const node = element('ol', { className: 'stage drum' }, ...balls);
  return {
    node,
    /** Marks the numbers that win with this choice. */
    mark(choice) {
      balls.forEach((ball, place) => {
        ball.classList.toggle('marked', place < choice);
      });
    },
    show({ status, number }) {
      node.dataset.status = status;
      balls.forEach((ball, place) => {
        ball.classList.toggle('drawn', place + 1 === number);
      });
    },
  };
};
