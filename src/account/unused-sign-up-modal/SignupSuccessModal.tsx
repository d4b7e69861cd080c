import { observer } from 'mobx-react-lite';
import { useWindowDimensions, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button } from '@/ui/buttons';
import { Icon } from '@/ui/icon';
import { IModalVMTid, MODAL_TITLE } from '@/ui/overlays/modal';
import { TextComponent } from '@/ui/text';
import { GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/**
 * @kept Not used by this app, but by other apps that share this code and congratulate new users in a modal. Its button
 * opens the screen for making a deposit.
 */
export const SignupSuccessModal = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { closeModal } = useInject(IModalVMTid);
  const { width } = useWindowDimensions();
  const tokens = useTokenSubTheme();
  const styles = getStyleSignupSuccessModal(tokens);
  const topUp = () => {
    closeModal();
    navigate(CommonScreenName.Balance, { type: 'Deposit' });
  };
  return (
    <View style={[styles.card, { width: width * 0.65 }]}>
      <View style={styles.badge}>
        <Icon name="Check" size={20} color={tokens.Content.PermanentWhite} />
      </View>
      <TextComponent
        id={MODAL_TITLE}
        text={get('registration sucessfully')}
        size="m14"
        height="m"
        weightType="bold"
        color={tokens.Content.Primary}
        textStyle={styles.centered}
      />
      <TextComponent
        text={get('top up balance for play')}
        size="s12"
        height="s"
        color={tokens.Content.Secondary}
        textStyle={styles.centered}
      />
      <Button text={get('top up')} size="M" onPress={topUp} style={styles.button} />
    </View>
  );
});

const getStyleSignupSuccessModal = makeStyleSheetFromTheme(({ Surface }) => ({
  card: { alignItems: 'center', gap: 8, padding: 16, borderRadius: 16, backgroundColor: Surface.BgSecondary },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: GlobalColors.Green[50],
  },
  centered: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 8 },
}));
