export const PLANE = `<svg class="plane" viewBox="0 0 24 24" aria-hidden="true">
  <path d="M1 10 23 2 15 22 10.5 14z" /><path class="fold" d="M10.5 14 23 2 1 10z" />
</svg>`;

/** The picture of the crash game in the list of games. */
export const FLIGHT = `<svg class="way" viewBox="0 0 100 50" preserveAspectRatio="none" aria-hidden="true">
  <path class="under" d="M0 46Q46 46 74 22V50H0z" />
  <path class="trail" d="M0 46Q46 46 74 22" vector-effect="non-scaling-stroke" />
</svg>${PLANE}`;

export const BALLS = [4, 11, 17].map((number) => `<i aria-hidden="true">${number}</i>`).join('');
