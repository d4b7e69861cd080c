/**
 * Draws a motif, such as a ball, in front of wide rings, as in the logo. Uses no gradients, because they make files
 * many times larger.
 */
export const scene = (path, [width, height], { ground, rings, motif, at = [0.5, 0.5], size, more = '' }) => {
  const [x, y] = [width * at[0], height * at[1]];
  const reach = Math.max(width, height);
  const around = [0.62, 0.42, 0.26].map(
    (part, index) =>
      `<ellipse cx="${x}" cy="${y}" rx="${reach * part * 1.25}" ry="${reach * part}" fill="${rings[index % 2]}"/>`,
  );
  return {
    path,
    width,
    height,
    svg: `<svg width="${width}" height="${height}"><rect width="100%" height="100%" fill="${ground}"/>
      ${around.join('')}${more}
      <g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 100})">${motif}</g></svg>`,
  };
};

/** Draws several small copies of a motif. Each place consists of x, y, size and angle. */
export const scatter = (motif, places) =>
  places
    .map(([x, y, size, turn = 0]) => {
      const middle = `translate(${x} ${y}) rotate(${turn}) scale(${size / 100}) translate(-50 -50)`;
      return `<g transform="${middle}">${motif}</g>`;
    })
    .join('');
