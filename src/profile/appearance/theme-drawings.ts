import { drawing } from '@/icons/frame';
import { type Sketch, sketchOf } from './theme-sketch';

const themeDrawing = (left: Sketch, right: Sketch) => {
  const { frame, shapes } = sketchOf(left, right);
  return drawing(84, 132, [[frame, 'Content.Primary', undefined, ({ isActive }) => isActive], ...shapes]);
};

export const LightTheme = themeDrawing('light', 'light');
export const DarkTheme = themeDrawing('dark', 'dark');
/** Each half as the device may have it. */
export const SystemTheme = themeDrawing('light', 'dark');
