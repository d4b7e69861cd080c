import { drawing } from '@/icons/frame';
import { type Sketch, sketchOf } from './theme-sketch';

const themeDrawing = (left: Sketch, right: Sketch) => {
  const { frame, shapes } = sketchOf(left, right);
  return drawing(84, 132, [[frame, 'Content.Primary', undefined, ({ isActive }) => isActive], ...shapes]);
};

export const LightTheme = themeDrawing('light', 'light');
export const DarkTheme = themeDrawing('dark', 'dark');
/** A picture that is half light and half dark. It stands for the setting that the app follows the device's theme. */
export const SystemTheme = themeDrawing('light', 'dark');
