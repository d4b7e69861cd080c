import { readFileSync } from 'node:fs';
import { drawRing, originalSize } from '../../src/app/boot/ring.ts';

const white = '#FFFFFF';
const black = '#0D0D0D';
const green = '#3AAC3A';

/** An app icon with the logo's ring in its centre. `part` is the ring's width divided by the icon's width. */
const icon = (path, size, part, color, ground) => {
  const scale = (size * part) / (originalSize.width - 9);
  const [x, y] = [size / 2 - 38.6 * scale, size / 2 - 30 * scale];
  return {
    path: `app-icons/${path}.png`,
    width: size,
    height: size,
    svg: `<svg width="${size}" height="${size}">${ground ? `<rect width="100%" height="100%" fill="${ground}"/>` : ''}
      <path d="${drawRing(scale, x, y)}" fill="${color}" fill-rule="evenodd"/></svg>`,
  };
};

const logo = readFileSync(new URL('../../public/boot/logo@3x.png', import.meta.url), 'base64');

/**
 * The picture on the phone's splash screen. It looks like the beginning of the app's own boot screen, which follows. It
 * is four times as wide and high as on the screen, so that it is sharp on all phones.
 */
const splash = {
  path: 'bootsplash/logo.png',
  width: 560,
  height: 560,
  svg: `<svg width="560" height="560">
      <clipPath id="card"><rect width="560" height="560" rx="100"/></clipPath>
      <image href="data:image/png;base64,${logo}" width="560" height="560" clip-path="url(#card)"/>
      <rect x="2" y="2" width="556" height="556" rx="98" fill="none" stroke="#2A2A2A" stroke-width="4"/></svg>`,
};

export const appIcons = [
  splash,
  // Previews for the settings, where users choose an icon. The first one is also the icon of the browser tab.
  icon('ic_launcher', 192, 0.6, white, black),
  icon('ic_launcher2', 192, 0.6, black, white),
  icon('ic_launcher3', 192, 0.6, white, green),
  // Icons for the phone's home screen. Users can choose one of them instead of the default icon.
  icon('icon2', 1024, 0.6, black, white),
  icon('icon2-foreground', 1024, 0.42, black),
  icon('icon3', 1024, 0.6, white, green),
];
