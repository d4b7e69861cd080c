import { observer } from 'mobx-react-lite';
import { type ReactNode, useId } from 'react';
import { Dimensions, type StyleProp, type ViewStyle } from 'react-native';

export interface SizingProps {
  /** Absent or 0 draws the design size. */
  size?: number;
  /** What `size` measures; the other side keeps the drawing's proportions. */
  sizeTarget?: 'width' | 'height';
  /** A percentage is one of the device's screen. */
  sizeUnit?: 'px' | '%';
  style?: StyleProp<ViewStyle>;
  color?: string;
}

export interface Canvas {
  width: number;
  height: number;
  viewBox: string;
  /** Starts every element id: in a browser an id counts for the whole page, not for one drawing. */
  idPrefix: string;
}

interface Design<Props> {
  component: (props: Props & Canvas) => ReactNode;
  originalWidth: number;
  originalHeight: number;
}

/** Makes an icon of any size from one drawing. The drawing is called, not mounted: its hooks are the icon's. */
export const createSvg = <Props extends SizingProps>(design: Design<Props>) => {
  const { component: draw, originalWidth, originalHeight } = design;
  const viewBox = `0 0 ${originalWidth} ${originalHeight}`;

  const sizeOf = ({ size, sizeTarget = 'width', sizeUnit = 'px' }: SizingProps) => {
    if (!size) return { width: originalWidth, height: originalHeight };
    const isWidth = sizeTarget === 'width';
    const side =
      sizeUnit === 'px' ? size : (Dimensions.get('screen')[isWidth ? 'width' : 'height'] * size) / 100;
    return isWidth
      ? { width: side, height: (side * originalHeight) / originalWidth }
      : { width: (side * originalWidth) / originalHeight, height: side };
  };

  return observer((props: Props) =>
    draw({ ...props, ...sizeOf(props), viewBox, idPrefix: useId().replace(/[^a-z\d]/gi, '') }),
  );
};
