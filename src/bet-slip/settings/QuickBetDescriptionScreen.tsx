import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { AccountPage } from '@/account/page/AccountPage';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon, type IconName } from '@/ui/icon';
import { FormScroll } from '@/ui/screen';
import { ShadowView } from '@/ui/shadow';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { QuickBet } from './QuickBet';
import { QuickBetIllustration } from './QuickBetIllustration';

const Line = observer(({ iconName, text }: { iconName: IconName; text: string }) => {
  const tokens = useTokenSubTheme();
  return (
    <View style={getStyleQuickBetDescription(tokens).line}>
      <Icon name={iconName} size={16} color={tokens.Content.Secondary} />
      <TextComponent
        text={text}
        size="m14"
        height="m"
        position="left"
        color={tokens.Content.Secondary}
        style={getStyleQuickBetDescription(tokens).text}
      />
    </View>
  );
});

/** Explains quick bets, which the user places by a long press on an odds button, and shows their settings. */
export const QuickBetDescriptionScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleQuickBetDescription(tokens);
  return (
    <AccountPage title={get('quick bet')}>
      <FormScroll bounces={false} contentContainerStyle={styles.content}>
        <QuickBetIllustration />
        <TextComponent
          text={get('quick bet')}
          size="xxl24"
          weightType="bold"
          height="xl"
          color={tokens.Content.Primary}
        />
        <View style={styles.lines}>
          <Line iconName="WalletFilled" text={get('quick bet description one')} />
          <Line iconName="TimeFilled" text={get('quick bet description two')} />
        </View>
        <View style={styles.settings}>
          <TextComponent
            text={get('settings')}
            size="s12"
            weightType="semibold"
            height="s"
            position="left"
            color={tokens.Content.Secondary}
          />
          <ShadowView type="Elevation8ptCards" extraStyles={styles.card}>
            <QuickBet />
          </ShadowView>
        </View>
      </FormScroll>
    </AccountPage>
  );
});

const getStyleQuickBetDescription = makeStyleSheetFromTheme(({ Divider }) => ({
  content: { gap: 20, paddingVertical: 24, paddingHorizontal: 16 },
  lines: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
  settings: { gap: 12, paddingTop: 20, borderTopWidth: 1, borderTopColor: Divider.Primary },
  card: { borderRadius: 16 },
}));
