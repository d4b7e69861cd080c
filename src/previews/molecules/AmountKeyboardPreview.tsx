import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { AmountKeyboard } from '@/bet-slip/screen/AmountKeyboard';
import { useTokenSubTheme } from '@/ui/theme';
import { doNothing, Sample, SampleTitle } from '../Sample';

export const AmountKeyboardPreview = observer(() => (
  <Sample>
    <SampleTitle text="Amount keyboard" />
    {/* The background of the bet slip, into which the row of amounts fades. */}
    <View style={{ backgroundColor: useTokenSubTheme().Surface.BgSecondary }}>
      <AmountKeyboard setAmount={doNothing} />
    </View>
  </Sample>
));
