export const fonts = {
  size: { xxxs: 7, xxs: 10, xs: 11, s: 12, m: 14, l: 16, xl: 20, xxl: 24, xxl32: 32, xxxl: 40 },
  weight: { regular: '400', normal: '500', semiBold: '600', bold: '700' },
} as const;

/** @kept Not used by this app, but by other apps that share this code and take their icon sizes from the theme. */
export const graphicsSize = { s: 16, m: 20, l: 28 } as const;
