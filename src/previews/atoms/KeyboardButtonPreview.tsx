import Animated from 'react-native-reanimated';
import { Button, useChangeButtonOpenKeyboardStyle } from '@/ui/buttons';
import { Input } from '@/ui/controls/input';
import { doNothing, Sample } from '../Sample';

/**
 * A button that fills the width of the screen while the keyboard is open. A tap on the field below opens the keyboard.
 */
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
