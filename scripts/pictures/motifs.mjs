/** Each stands in the middle of a box of 100 by 100, in the colours that it is given. */

const ring = (x, y, r, color, width) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${color}" stroke-width="${width}"/>`;

const around = (count, radius, draw) =>
  Array.from({ length: count }, (_, place) => {
    const angle = (2 * Math.PI * place) / count - Math.PI / 2;
    return draw(50 + radius * Math.cos(angle), 50 + radius * Math.sin(angle), (360 * place) / count);
  }).join('');

const pentagon = (x, y, r, turn, color) => {
  const corners = Array.from({ length: 5 }, (_, place) => {
    const angle = ((72 * place + turn - 90) * Math.PI) / 180;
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
