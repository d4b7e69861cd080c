import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { useTokenSubTheme } from '@/ui/theme';
import { addOpacityColor } from '@/ui/theme/add-opacity-color';
import { FavoriteAmounts } from '../stake/FavoriteAmounts';
import { validateBasketInputValue } from '../stake/input-value';
import { BASKET_FOOTER_CONSTANTS } from './footer-rows';

/**
 * A row of buttons above the phone's keyboard. They fill in one of the user's favourite stakes, or hide the keyboard.
 */
export const AmountKeyboard = observer(({ setAmount }: { setAmount: (amount: string) => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Surface, Content } = useTokenSubTheme();
  const ground = Surface.BgSecondary;
  return (
    <View style={styles.strip}>
      <FavoriteAmounts
        containerStyle={styles.amounts}
        setOutcomeAmountQuick={(amount) => setAmount(validateBasketInputValue(amount))}
      />
      <View style={styles.end}>
        <LinearGradient
          colors={[addOpacityColor(ground, 0), ground]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.shade}
        />
        <View style={[styles.key, { backgroundColor: ground }]}>
          <Icon
            name="KeyboardHide"
            size={24}
            color={Content.Secondary}
            accessibilityLabel={get('hide')}
            onPress={Keyboard.dismiss}
          />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  strip: { height: BASKET_FOOTER_CONSTANTS.keyboardAmountHeight, justifyContent: 'center', marginTop: 8 },
  amounts: { minWidth: '100%', paddingLeft: 16, paddingRight: 60 },
  end: {
    position: 'absolute',
    right: 0,
    flexDirection: 'row',
    width: 80,
    height: 32,
    pointerEvents: 'box-none',
  },
  shade: { width: 25, height: 32, pointerEvents: 'none' },
  key: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
