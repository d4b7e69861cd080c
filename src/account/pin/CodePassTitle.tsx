import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useChangeAnnouncement } from '@/platform/announcement';
import { Text } from '@/platform/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { ECodePassTypes, ECreateCodePassStep } from './code-pass-types';
import { ICodePassVMTId } from './code-pass-vm';

interface Entry {
  entryCompleted: boolean;
  isPassValid: boolean;
  currentStep: ECreateCodePassStep;
}

/** Returns the keys of the translated texts that are shown above the keypad. */
export const getKeys = (type: ECodePassTypes | undefined, entry: Entry): TextKey[] => {
  const { entryCompleted, isPassValid, currentStep } = entry;
  switch (type) {
    case ECodePassTypes.Create:
      return [currentStep === ECreateCodePassStep.First ? 'think up pass' : 'repeat the code'];
    case ECodePassTypes.Change:
      if (currentStep === ECreateCodePassStep.First) return ['enter a valid code'];
      return [currentStep === ECreateCodePassStep.Third ? 'repeat new code' : 'enter new code'];
    case ECodePassTypes.Delete:
      if (!entryCompleted) return ['enter a valid code'];
      return [isPassValid ? 'code successfully deleted' : 'invalid code'];
    case ECodePassTypes.Check:
      return ['enter code'];
    default:
      return [];
  }
};

/** Lets phones announce each title, except the first one on a PIN screen. */
const Announcement = ({ title }: { title: string }) => {
  useChangeAnnouncement(title);
  return null;
};

export const CodePassTitle = observer(({ type }: { type?: ECodePassTypes }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { entryCompleted, isPassValid, currentStep } = useInject(ICodePassVMTId);
  const styles = getStyleCodePassTitle(useTokenSubTheme());
  const keys = getKeys(type, { entryCompleted, isPassValid, currentStep });
  return (
    <View aria-live="polite">
      <Announcement key={type} title={keys.map((key) => get(key)).join('. ')} />
      {keys.map((key) => (
        <Text key={key} style={styles.title}>
          {get(key)}
        </Text>
      ))}
    </View>
  );
});

const getStyleCodePassTitle = makeStyleSheetFromTheme(({ Content }) => ({
  title: { fontSize: 24, lineHeight: 32, fontWeight: '700', textAlign: 'center', color: Content.Primary },
}));
