import type { ReactNode } from 'react';
import { useInject } from '@/core/ioc';
import { LayoutTheme } from '@/core/wire';
import { LinearGradient, Path, Stop, Svg } from '@/platform/svg';
import { type Canvas, createSvg, type SizingProps } from '@/ui/svg';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { followsTheme, type Gradient, type Paint, settlePaint } from './paint';

export interface DrawingProps extends SizingProps {
  fill?: string;
  opacity?: number;
  testID?: string;
  isActive?: boolean | null;
  /** The direction in which an odd has changed. */
  state?: string;
  isError?: boolean;
  /** Replaces `color`. Only the flame icon uses it. */
  fillColor?: string;
  isUnreadMessages?: boolean;
  /** The content of an icon that is a frame. */
  children?: ReactNode;
}

/** One path of an icon with its colour and opacity. If `isShown` is given, it decides whether the path is drawn. */
export type Layer = [
  path: string,
  paint: Paint | undefined,
  opacity?: number | { active: number; idle: number },
  isShown?: (props: DrawingProps) => unknown,
];

const readTheme = () => useInject(ISubThemeServiceTid).currentSubThemeSettled;
const readNoTheme = () => LayoutTheme.Light;

const GradientStops = ({ id, from: [x1, y1], to: [x2, y2], stops }: Gradient & { id: string }) => (
  <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={x1} y1={y1} x2={x2} y2={y2}>
    {stops.map(([offset, color, opacity]) => (
      <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
    ))}
  </LinearGradient>
);

/** Creates an icon from its paths. `own` contains default values for props. */
export const drawing = (width: number, height: number, layers: Layer[], own: DrawingProps = {}) => {
  // Only read the theme if the icon needs it, because the crash screen has no theme service.
  const useTheme = layers.some(([, paint]) => followsTheme(paint)) ? readTheme : readNoTheme;

  const component = (props: DrawingProps & Canvas) => {
    const { width, height, viewBox, idPrefix, style, testID, color, fillColor } = props;
    const { isActive = own.isActive, opacity = own.opacity, fill = 'none' } = props;
    const look = { theme: useTheme(), color: fillColor || color, isActive };
    const shown = layers.flatMap(([path, paint, strength, isShown], index) => {
      if (isShown && !isShown(props)) return [];
      const opacity = typeof strength === 'object' ? strength[isActive ? 'active' : 'idle'] : strength;
      return { path, fill: settlePaint(paint, look), opacity, id: idPrefix + index };
    });
    // Don't pass on other props, because browsers would add them to the HTML element.
    return (
      <Svg {...{ width, height, viewBox, testID, opacity, fill }} style={[style]}>
        {shown.map(
          ({ fill, id }) => typeof fill === 'object' && <GradientStops key={id} id={id} {...fill} />,
        )}
        {shown.map(({ path, fill, opacity, id }) => (
          <Path key={id} d={path} fill={typeof fill === 'object' ? `url(#${id})` : fill} opacity={opacity} />
        ))}
      </Svg>
    );
  };

  return createSvg({ component, originalWidth: width, originalHeight: height });
};
