/** The parts of a version such as "1.4.9". Each value is the position of the part. */
export enum ESemVerUpdateType {
  Major,
  Minor,
  Patch,
}

const places = [ESemVerUpdateType.Major, ESemVerUpdateType.Minor, ESemVerUpdateType.Patch];

const readPart = (part: string | undefined) =>
  part !== undefined && /^\d*$/.test(part) ? Number(part) : undefined;

/**
 * Compares two versions. For "1.4.9" and "1.5.0", `type` is `Minor`, because the second number differs, and `value` is
 * -1, because the first version is older.
 */
const compareSemVer = (first: string, second: string) => {
  const firstParts = first.split('.');
  const secondParts = second.split('.');
  for (const type of places) {
    const one = readPart(firstParts[type]);
    const other = readPart(secondParts[type]);
    if (one === undefined || other === undefined) return undefined;
    if (one !== other) return { type, value: one > other ? 1 : -1 };
  }
  return { type: undefined, value: 0 };
};

/**
 * Returns `Major` or `Minor` if this number of the available version is higher. Returns undefined if only the patch
 * number is higher, because such an update isn't worth a download.
 */
export const getUpdateType = (available: string, installed: string) => {
  const difference = compareSemVer(available, installed);
  if (difference?.value !== 1 || difference.type === ESemVerUpdateType.Patch) return undefined;
  return difference.type;
};
