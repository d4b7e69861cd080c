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
 * Adds an opacity to a colour such as "#FFF", "#FFFFFF" or "rgb(255, 255, 255)". Colours in other formats, such as
 * "white", are returned unchanged. `opacity` contains the digits after "0.": 15 means 0.15, and 5 means 0.5.
 */
export const addOpacityColor = (color: string, opacity: number) => {
  const channels = channelsOf(color);
  return channels ? `rgba(${channels.join(', ')}, 0.${opacity})` : color;
};
