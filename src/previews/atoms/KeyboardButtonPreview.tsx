import Animated from 'react-native-reanimated';
import { Button, useChangeButtonOpenKeyboardStyle } from '@/ui/buttons';
import { Input } from '@/ui/controls/input';
import { doNothing, Sample } from '../Sample';

/** Becomes a bar when the field below has brought the keyboard up. */
export const KeyboardButtonPreview = () => {
  const keyboardStyle = useChangeButtonOpenKeyboardStyle();
  return (
    <Sample>
      <Animated.View style={keyboardStyle}>
        <Button animated borderRadius={keyboardStyle} text="Above the keyboard" onPress={doNothing} />
      </Animated.View>
      <Input placeholder="Label" />
    </Sample>
  );
};
