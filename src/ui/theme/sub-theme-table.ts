import type { SettledTheme } from './themes';

type Overrides<Part> = Part extends (...args: never[]) => unknown
  ? Part
  : Part extends object
    ? { [Name in keyof Part]?: Overrides<Part[Name]> } & Record<string, unknown>
    : Part | string | number;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const merge = (light: unknown, dark: unknown): unknown => {
  if (dark === undefined) return light;
  if (!isRecord(light) || !isRecord(dark)) return dark;
  const merged: Record<string, unknown> = { ...light };
  for (const [name, value] of Object.entries(dark)) merged[name] = merge(light[name], value);
  return merged;
};

/** Creates a component's styles for both themes. `dark` only contains the differences from `light`. */
export const makeSubThemeTable = <Row extends object>(
  light: Row,
  dark: Overrides<Row>,
): Record<SettledTheme, Row> => ({ LIGHT: light, DARK: merge(light, dark) as Row });
