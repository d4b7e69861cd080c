import type { Competitor } from '../../world';

/**
 * Outlines of team crests in a square of 40 units. They fill the whole square, so that small icons in lists stay clear.
 */
const OUTLINES = [
  'M4 3h32v17c0 9-7 15-16 18C11 35 4 29 4 20z',
  'M20 2a18 18 0 1 1 0 36a18 18 0 1 1 0-36z',
  'M20 1l17 9.5v19L20 39L3 29.5v-19z',
  'M20 2c5 3 11 4 16 4c2 14-2 26-16 32C6 32 2 20 4 6c5 0 11-1 16-4z',
  'M11 3h18a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8H11a8 8 0 0 1-8-8V11a8 8 0 0 1 8-8z',
];

/** The areas of a crest that have the team's second colour. They leave room for the initials in the middle. */
const PATTERNS = [
  'M0 0h9v40H0zM31 0h9v40h-9z',
  'M0 29h40v11H0z',
  'M40 17v23H17z',
  'M0 0h40v10H0z',
  'M0 23V0h23z',
  'M0 24l20 9l20-9v16H0z',
];

function initialsOf(name: string): string {
  const words = name.split(/[\s-]+/).filter((word) => /^\p{L}/u.test(word));
  return words
    .slice(0, 2)
    .map((word) => word.charAt(0).toUpperCase())
    .join('');
}

function isLight(colour: string): boolean {
  const [red = 0, green = 0, blue = 0] = (colour.match(/[\da-f]{2}/gi) ?? []).map((part) =>
    parseInt(part, 16),
  );
  return 0.299 * red + 0.587 * green + 0.114 * blue > 150;
}

const escapeXml = (text: string) => text.replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export function drawCrest({ id, names, colours: [main, second] }: Competitor): string {
  const outline = OUTLINES[id % OUTLINES.length];
  const pattern = PATTERNS[Math.floor(id / OUTLINES.length) % PATTERNS.length];
  const initials = initialsOf(names.en);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40">
<clipPath id="outline"><path d="${outline}"/></clipPath>
<g clip-path="url(#outline)"><path fill="${escapeXml(main)}" d="M0 0h40v40H0z"/>
<path fill="${escapeXml(second)}" d="${pattern}"/>
<path fill="none" stroke="${escapeXml(second)}" stroke-width="4" d="${outline}"/></g>
<text x="20" y="${initials.length > 1 ? 26 : 27}" text-anchor="middle" font-family="Arial,Helvetica,sans-serif"
 font-weight="700" font-size="${initials.length > 1 ? 16 : 20}" fill="${isLight(main) ? '#111' : '#fff'}">${escapeXml(initials)}</text>
</svg>`;
}
