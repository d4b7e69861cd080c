import Animated from 'react-native-reanimated';
import { Button, useChangeButtonOpenKeyboardStyle } from '@/ui/buttons';
import { Input } from '@/ui/controls/input';
import { doNothing, Sample } from '../Sample';

/** The button fills the width of the screen while the keyboard is open. Tap the field below to open it. */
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
