/*
 * Builds icons that draw an empty SVG of the right size until `./deferred` has been imported, then
 * the component that `find` picks from it. All of them share one `rest`.
 */
import type { ComponentType } from 'react';
import { globalConfig } from '@/core/config/global-config';
import { createLater, useLater } from '@/core/later';
import { Svg } from '@/platform/svg';
import { createSvg } from '@/ui/svg';
import type { DrawingProps } from './frame';

const readRest = () => import('./deferred');
const rest = createLater(readRest);

/** The side of a sport's canvas. */
export const SPORT = globalConfig.FEATURE_FLAGS.NEW_SPORT_ICONS ? 24 : 16;

/** A drawing that the first screen does without. Its room is kept until it comes. */
export const following = (
  originalWidth: number,
  originalHeight: number,
  find: (families: Awaited<ReturnType<typeof readRest>>) => ComponentType<DrawingProps>,
) => {
  let Room: ComponentType<DrawingProps> | undefined;
  return (props: DrawingProps) => {
    const families = useLater(rest);
    const Drawing = families && find(families);
    if (Drawing) return <Drawing {...props} />;
    // Created at most once per icon, and only if the drawing isn't there yet. A new component type
    // on each render would make React remount the room.
    Room ??= createSvg<DrawingProps>({
      component: ({ width, height, style, testID }) => <Svg {...{ width, height, testID }} style={[style]} />,
      originalWidth,
      originalHeight,
    });
    return <Room {...props} />;
  };
};
