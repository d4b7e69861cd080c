import { element } from './elements.js';
import { PLANE } from './pictures.js';

/** How long the displayed odds take to rise to new odds from the server. */
const ODDS_RISE_MS = 250;

const SKY = `<svg class="way" viewBox="0 0 100 100" preserveAspectRatio="none" aria-hidden="true">
  <path class="under" /><path class="trail" vector-effect="non-scaling-stroke" />
</svg>${PLANE}`;

/**
 * Draws a round of the crash game, in which the odds rise. Calls `onOdds` with each displayed value, so that the
 * cash-out button can show how much the player would win now.
 */
export const flightStage = (onOdds) => {
  const node = element('div', { className: 'stage sky', innerHTML: SKY });
  const odds = element('output', { textContent: '×1.00' });
  node.append(odds);
  const [under, trail, plane] = ['.under', '.trail', '.plane'].map((name) => node.querySelector(name));
  let shown = 1;
  let glide = 0;

  const draw = (value) => {
    shown = value;
    odds.textContent = `×${value.toFixed(2)}`;
    onOdds(Number(value.toFixed(2)));
    // A plane flies across the screen while the odds of the crash game rise. `way` is the part of its path that it has
    // already flown, from 0 to 1.
    const way = 1 - value ** -0.8;
    const [x, y] = [10 + 74 * way, 84 - 62 * way ** 1.3];
    const line = `M0 88Q${x * 0.6} 88 ${x} ${y}`;
    trail.setAttribute('d', line);
    under.setAttribute('d', `${line}V100H0z`);
    plane.style.left = `${x}%`;
    plane.style.top = `${y}%`;
  };
  draw(1);

  return {
    node,
    show(round) {
      cancelAnimationFrame(glide);
      node.dataset.status = round.status;
      const [from, begin] = [shown, performance.now()];
      if (round.status !== 'CURRENT' || round.odds < from) return draw(round.odds);
      const step = (now) => {
        const part = Math.min(1, Math.max(0, (now - begin) / ODDS_RISE_MS));
        draw(from + (round.odds - from) * part);
        if (part < 1) glide = requestAnimationFrame(step);
      };
      glide = requestAnimationFrame(step);
    },
  };
};
