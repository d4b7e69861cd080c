import { observer } from 'mobx-react-lite';
import { Alert, View } from 'react-native';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { isAndroid } from '@/platform/operating-system';
import { Picture } from '@/ui/picture';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import type { RadioWrapperProps } from './types';

/** An option for the app's launcher icon. On Android, the user must confirm the change, because it restarts the app. */
export const IconWrapper = observer(({ id, vm, preview, label, accessibilityLabel }: RadioWrapperProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleIconWrapper(tokens);
  const isActive = vm.activeId === id;

  const choose = () => vm.setActiveId(id);
  const press = () => {
    if (isActive) return;
    if (!isAndroid) {
      choose();
      return;
    }
    Alert.alert(get('warning'), get('change icon message'), [
      { text: get('cancel') },
      { text: get('continue'), onPress: choose },
    ]);
  };

  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      aria-label={accessibilityLabel}
      fades
      onPress={press}
      style={styles.column}
    >
      <View style={[styles.ring, isActive && styles.activeRing]}>
        {preview && <Picture source={preview} resizeMode="cover" style={styles.picture} />}
      </View>
      {!!label && (
        <TextComponent
          text={get(label as TextKey)}
          size="s12"
          weightType="normal"
          height="s"
          color={isActive ? tokens.Content.Primary : tokens.Content.Light}
        />
      )}
    </Touchable>
  );
});

export const getStyleIconWrapper = makeStyleSheetFromTheme(({ Divider }) => ({
  column: { alignItems: 'center', gap: 8 },
  // The border is always there, so that nothing moves when it becomes visible.
  ring: { padding: 2, borderWidth: 2, borderColor: 'transparent', borderRadius: 20 },
  activeRing: { borderColor: Divider.Accent },
  picture: { width: 60, height: 60, borderRadius: 16 },
}));
