import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import type { IconName } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { UnauthorizedInfo } from './UnauthorizedInfo';

/** Shown to guests instead of a screen that only signed-in users can open. */
export const UnauthorizedScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { title, text, svg } = useInject(INavigationServiceTid).paramsOfPrivate ?? {};
  const tokens = useTokenSubTheme();
  const styles = getStyleUnauthorizedScreen(tokens);
  return (
    <View style={styles.page}>
      <TextComponent
        text={get(title as TextKey)}
        size="l16"
        weightType="bold"
        color={tokens.Content.Primary}
        position="left"
      />
      <UnauthorizedInfo label={text as TextKey} icon={svg as IconName} />
    </View>
  );
});

const getStyleUnauthorizedScreen = makeStyleSheetFromTheme(({ Surface }) => ({
  page: { flex: 1, padding: 16, backgroundColor: Surface.BgPrimary },
}));
