import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { INavigationServiceTid, mapScreenPropsToProps } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { ScreenWrapper } from '@/ui/screen';
import { TextComponent } from '@/ui/text';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { HeadToHead } from './HeadToHead';

const EventHeadToHeadWidget = observer(({ matchId }: { matchId?: string }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { insets } = useInject(ILayoutServiceTid);
  const { goBack } = useInject(INavigationServiceTid);
  const { closeColor } = useSubTheme(subThemeEventHeadToHeadWidget);
  return (
    <ScreenWrapper container>
      <View style={[styles.header, { paddingTop: insets.top }]}>
        <TextComponent text="Head to head" size="xl20" weightType="bold" />
        <Icon name="Close" color={closeColor} accessibilityLabel={get('close')} onPress={goBack} />
      </View>
      <HeadToHead matchId={matchId} />
    </ScreenWrapper>
  );
});

/** @kept Not opened by this app, but by other apps that share this code. */
export const EventHeadToHeadScreen = mapScreenPropsToProps(EventHeadToHeadWidget);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 10 },
});

const subThemeEventHeadToHeadWidget = makeSubThemeTable(
  { closeColor: colors.primary[90] as string },
  { closeColor: colors.primary[0] },
);
