/**
 * Drawings such as a ball or a coin, for the pictures of games, stories and promotions. Each is in the centre of a box
 * of 100 by 100 units.
 */

const ring = (x, y, r, color, width) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${color}" stroke-width="${width}"/>`;

const around = (count, radius, draw) =>
  Array.from({ length: count }, (_, index) => {
    const angle = (2 * Math.PI * index) / count - Math.PI / 2;
    return draw(50 + radius * Math.cos(angle), 50 + radius * Math.sin(angle), (360 * index) / count);
  }).join('');

const pentagon = (x, y, r, turn, color) => {
  const corners = Array.from({ length: 5 }, (_, index) => {
    const angle = ((72 * index + turn - 90) * Math.PI) / 180;
    return `${x + r * Math.cos(angle)},${y + r * Math.sin(angle)}`;
  });
  return `<polygon points="${corners.join(' ')}" fill="${color}"/>`;
};

export const ball = (light, dark) => `
  <clipPath id="ball"><circle cx="50" cy="50" r="44"/></clipPath>
  <g clip-path="url(#ball)">
    <rect width="100" height="100" fill="${light}"/>
    ${around(5, 30, (x, y) => `<path d="M50 50L${x} ${y}" stroke="${dark}" stroke-width="3"/>`)}
    ${pentagon(50, 50, 16, 0, dark)}
    ${around(5, 42, (x, y, turn) => pentagon(x, y, 15, turn + 180, dark))}
  </g>`;

export const tennisBall = (light, dark) => `
  <clipPath id="tennis"><circle cx="50" cy="50" r="44"/></clipPath>
  <g clip-path="url(#tennis)">
    <rect width="100" height="100" fill="${light}"/>
    ${ring(-6, 50, 40, dark, 6)}${ring(106, 50, 40, dark, 6)}
  </g>`;

export const cup = (light, dark) => `
  <path d="M24 20H8c0 22 8 32 24 32M76 20h16c0 22-8 32-24 32" fill="none" stroke="${dark}" stroke-width="7"/>
  <path d="M22 10h56v24c0 20-10 32-28 32S22 54 22 34Z" fill="${light}"/>
  <path d="M44 64h12v14h14v12H30V78h14Z" fill="${dark}"/>`;

export const coin = (light, dark) => `
  <circle cx="50" cy="50" r="44" fill="${light}"/>${ring(50, 50, 33, dark, 4)}
  <path d="M34 34h32M34 45h32M50 45v26" stroke="${dark}" stroke-width="7"/>`;

export const gift = (light, dark) => `
  <path d="M50 30C30 2 12 20 26 30ZM50 30C70 2 88 20 74 30Z" fill="none" stroke="${dark}" stroke-width="7"/>
  <rect x="8" y="30" width="84" height="20" rx="5" fill="${light}"/>
  <path d="M14 54h72v32a6 6 0 0 1-6 6H20a6 6 0 0 1-6-6Z" fill="${light}"/>
  <path d="M43 30h14v20H43ZM43 54h14v38H43Z" fill="${dark}"/>`;

export const plane = (light, dark) => `
  <path d="M6 56L94 12L66 88L46 66Z" fill="${light}"/>
  <path d="M94 12L46 66L42 90L56 76Z" fill="${dark}"/>`;

export const drawnBalls = (light, dark) =>
  [
    [28, 34, 7],
    [72, 30, 3],
    [50, 70, 7],
  ]
    .map(
      ([x, y, number]) => `
  <circle cx="${x}" cy="${y}" r="24" fill="${light}"/><circle cx="${x}" cy="${y}" r="13" fill="${dark}"/>
  <path d="${number === 7 ? `M${x - 5} ${y - 6}h10l-6 13` : `M${x - 4} ${y - 6}h8l-5 5c8 0 6 8-3 7`}"
    fill="none" stroke="${light}" stroke-width="2.6"/>`,
    )
    .join('');

const card = (turn, light, sign) => `
  <g transform="rotate(${turn} 50 110)"><rect x="28" y="12" width="44" height="66" rx="6" fill="${light}"/>${sign}</g>`;

export const cards = (light, dark) =>
  card(-18, dark, '') +
  card(
    12,
    light,
    `<path d="M50 30c14 12 18 17 14 24-3 5-9 4-12 0l3 10H45l3-10c-3 4-9 5-12 0-4-7 0-12 14-24Z" fill="${dark}"/>`,
  );

export const ticket = (light, dark) => `
  <path d="M4 26h92v16a8 8 0 0 0 0 16v16H4V58a8 8 0 0 0 0-16Z" fill="${light}"/>
  <path d="M66 30v40" stroke="${dark}" stroke-width="3" stroke-dasharray="5 4"/>
  <path d="M18 42h36M18 52h28M18 62h20" stroke="${dark}" stroke-width="5"/>`;

export const lightning = (light, dark) => `
  <path d="M62 4L20 56h24L34 96L82 40H54Z" fill="${light}"/>
  <path d="M54 40h28L34 96l18-44Z" fill="${dark}" opacity="0.5"/>`;

const dots = (places, r, color) =>
  places.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/>`).join('');

const die = (x, y, turn, ground, color, places) => `
  <g transform="translate(${x} ${y}) rotate(${turn} 24 24)">
    <rect width="48" height="48" rx="10" fill="${ground}"/>${dots(places, 5, color)}</g>`;

export const dice = (light, dark) =>
  die(6, 12, -14, light, dark, [
    [12, 12],
    [36, 12],
    [24, 24],
    [12, 36],
    [36, 36],
  ]) +
  die(46, 42, 12, dark, light, [
    [13, 13],
    [24, 24],
    [35, 35],
  ]);

export const goal = (light, dark) => `
  <path d="M22 20v56M36 20v56M50 20v56M64 20v56M78 20v56M8 34h84M8 48h84M8 62h84" stroke="${light}" stroke-width="1.5"
    opacity="0.5"/>
  <path d="M8 80V18h84v62" fill="none" stroke="${light}" stroke-width="6"/>
  <path d="M0 82h100" stroke="${dark}" stroke-width="5"/>
  <g transform="translate(50 42) scale(0.34)">${ball(light, '#0D0D0D')}</g>`;

export const higherLower = (up, down) => `
  <path d="M28 10L50 40H37v44H19V40H6Z" fill="${up}"/>
  <path d="M72 90L94 60H81V16H63v44H50Z" fill="${down}"/>`;

const grid = (draw) =>
  Array.from({ length: 9 }, (_, index) =>
    draw(6 + (index % 3) * 31, 6 + Math.floor(index / 3) * 31, index),
  ).join('');

export const keno = (light, dark) =>
  grid((x, y, index) => {
    const isDrawn = [1, 3, 8].includes(index);
    return `<rect x="${x}" y="${y}" width="26" height="26" rx="6" fill="${light}" opacity="${isDrawn ? 1 : 0.4}"/>
      ${isDrawn ? ring(x + 13, y + 13, 6, dark, 4) : ''}`;
  });

export const gems = (light, dark) =>
  grid((x, y, index) =>
    index === 4
      ? `<rect x="${x}" y="${y}" width="26" height="26" rx="6" fill="${dark}"/>
        <path d="M${x + 8} ${y + 8}l10 10m0-10l-10 10" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round"/>`
      : `<rect x="${x}" y="${y}" width="26" height="26" rx="6" fill="${light}" opacity="0.3"/>
        <path d="M${x + 13} ${y + 5}l8 8l-8 8l-8-8Z" fill="${light}"/>`,
  );

export const pegs = (light, dark) =>
  dots(
    [3, 4, 5, 6].flatMap((count, row) =>
      Array.from({ length: count }, (_, index) => [50 + (index - (count - 1) / 2) * 17, 22 + row * 20]),
    ),
    3.5,
    light,
  ) + dots([[58, 8]], 8, dark);

export const wheel = (light, dark) => `
  <circle cx="50" cy="50" r="46" fill="${dark}"/><circle cx="50" cy="50" r="41" fill="#0D0D0D"/>
  ${around(6, 41, (x, y, turn) => {
    const angle = ((turn + 30 - 90) * Math.PI) / 180;
    return `<path d="M50 50L${x} ${y}A41 41 0 0 1 ${50 + 41 * Math.cos(angle)} ${50 + 41 * Math.sin(angle)}Z" fill="${light}"/>`;
  })}
  <circle cx="50" cy="50" r="16" fill="${dark}"/>${dots([[50, 16]], 6, dark)}`;
