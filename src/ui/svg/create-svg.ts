import { observer } from 'mobx-react-lite';
import { type ReactNode, useId } from 'react';
import { Dimensions, type StyleProp, type ViewStyle } from 'react-native';

export interface SizingProps {
  /** Without a size, or with 0, the icon has its original size. */
  size?: number;
  /** The side that `size` sets. The other side keeps the icon's proportions. */
  sizeTarget?: 'width' | 'height';
  /** With `%`, `size` is a percentage of the screen's width, or of its height if `sizeTarget` is `height`. */
  sizeUnit?: 'px' | '%';
  style?: StyleProp<ViewStyle>;
  color?: string;
}

export interface Canvas {
  width: number;
  height: number;
  viewBox: string;
  /** Makes the ids of SVG elements unique, because in browsers, two icons on the same page mustn't use the same id. */
  idPrefix: string;
}

interface Design<Props> {
  component: (props: Props & Canvas) => ReactNode;
  originalWidth: number;
  originalHeight: number;
}

/** Creates an icon component that can be drawn in any size. `design.component` draws the icon and may use hooks. */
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
