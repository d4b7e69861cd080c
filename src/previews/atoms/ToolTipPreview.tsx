import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { Button } from '@/ui/buttons';
import { EToolTipPointerPosition, IToolTipVMTid } from '@/ui/overlays/tooltip';

const { Left, Right, TopCenter, TopLeft, TopRight, BottomCenter, BottomLeft, BottomRight } =
  EToolTipPointerPosition;
const positions = [Left, Right, TopCenter, TopLeft, TopRight, BottomCenter, BottomLeft, BottomRight];

export const ToolTipPreview = () => {
  const { show } = useInject(IToolTipVMTid);
  const { width, height } = useWindowDimensions();
  const middle = { x: width / 2, y: height / 2 };
  return (
    <View style={styles.column}>
      {positions.map((position) => (
        <Button
          key={position}
          text={`Tooltip => pointer position => ${position}`}
          onPress={() => show(middle, position, 'some title')}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: 5, marginTop: 8, marginHorizontal: 8 } });
