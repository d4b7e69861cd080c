function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}

/**
 * Whether two values are equal down to the given number of levels; deeper ones aren't looked at.
 * Odds lie deeper than the default in an event, so a changed odd can go unseen here.
 */
export function isEqualDepth(first: unknown, second: unknown, depth = 5): boolean {
  if (depth === 0 || first === second) return true;
  if (!isRecord(first) || !isRecord(second)) return false;
  if (Array.isArray(first) && Array.isArray(second)) {
    return (
      first.length === second.length &&
      first.every((item, index) => isEqualDepth(item, second[index], depth - 1))
    );
  }
  const keys = Object.keys(first);
  return (
    keys.length === Object.keys(second).length &&
    keys.every((key) => Object.hasOwn(second, key) && isEqualDepth(first[key], second[key], depth - 1))
  );
}
