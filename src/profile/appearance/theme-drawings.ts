import { drawing } from '@/icons/frame';
import { type Sketch, sketchOf } from './theme-sketch';

const themeDrawing = (left: Sketch, right: Sketch) => {
  const { frame, shapes } = sketchOf(left, right);
  return drawing(84, 132, [[frame, 'Content.Primary', undefined, ({ isActive }) => isActive], ...shapes]);
};

export const LightTheme = themeDrawing('light', 'light');
export const DarkTheme = themeDrawing('dark', 'dark');
/** Half light and half dark, because the theme depends on the device. */
export const SystemTheme = themeDrawing('light', 'dark');
