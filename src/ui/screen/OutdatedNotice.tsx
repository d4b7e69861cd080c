import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { EShadowViewTypes, ShadowView } from '../shadow';
import { TextComponent } from '../text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '../theme';

/**
 * Tells the user that the odds above may be outdated, because the server doesn't respond. Takes no space while they
 * are current.
 */
export const OutdatedNotice = observer(({ isOutdated }: { isOutdated: boolean }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleOutdatedNotice(tokens);
  return (
    <View role="status" style={styles.container}>
      {isOutdated && (
        <ShadowView type={EShadowViewTypes.Elevation16pt} extraStyles={styles.pill}>
          <TextComponent
            text={get('updating')}
            size="s12"
            weightType="semibold"
            height="s"
            color={tokens.Content.Inverse}
          />
        </ShadowView>
      )}
    </View>
  );
});

const getStyleOutdatedNotice = makeStyleSheetFromTheme(({ Surface }) => ({
  container: {
    alignItems: 'center',
  },
  pill: {
    marginVertical: 4,
    paddingVertical: 4,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Surface.AccentPrimary,
  },
}));
