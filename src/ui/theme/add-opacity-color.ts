const HEX = /^#([\da-f]{3}|[\da-f]{6})$/i;
const RGB =
  /^rgb\((\d{1,3}), (\d{1,3}), (\d{1,3})\)$|^rgba\((\d{1,3}), (\d{1,3}), (\d{1,3}), \d+(?:\.\d+)?\)$/;

const channelsOf = (color: string) => {
  const digits = HEX.exec(color)?.[1];
  if (!digits) return RGB.exec(color)?.slice(1).filter(Boolean);
  const pairs = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  return pairs.match(/../g)?.map((pair) => Number.parseInt(pair, 16));
};

/**
 * Adds an opacity to a colour. `opacity` contains the digits after "0.": 15 means 0.15, and 5 means 0.5. Colours in
 * other formats are returned unchanged.
 */
export const addOpacityColor = (color: string, opacity: number) => {
  const channels = channelsOf(color);
  return channels ? `rgba(${channels.join(', ')}, 0.${opacity})` : color;
};
