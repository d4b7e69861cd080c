import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Stop, Text as SvgText } from 'react-native-svg';
import { Text, useTextScale } from '@/platform/text';
import type { TextGradientProps } from './types';

/** Draws the text as SVG, because normal text can't have a gradient. An invisible normal text determines the size. */
export const TextGradient = ({ text, colors: [top, bottom], style }: TextGradientProps) => {
  const [baseline, setBaseline] = useState<number>();
  const scale = useTextScale();
  const id = useId();
  return (
    <View>
      <Text
        style={[style, styles.unseen]}
        onTextLayout={({ nativeEvent: { lines } }) =>
          setBaseline((lines[0]?.y ?? 0) + (lines[0]?.ascender ?? 0))
        }
      >
        {text}
      </Text>
      {baseline !== undefined && (
        <View style={StyleSheet.absoluteFill}>
          <Svg width="100%" height="100%">
            <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={top} />
              <Stop offset="1" stopColor={bottom} />
            </LinearGradient>
            <SvgText
              y={baseline}
              fill={`url(#${id})`}
              fontSize={style.fontSize && style.fontSize * scale}
              fontWeight={style.fontWeight}
            >
              {text}
            </SvgText>
          </Svg>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ unseen: { color: 'transparent' } });
