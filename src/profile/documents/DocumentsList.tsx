import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { LocaleCode } from '@/localization/locale-code';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { Icon } from '@/ui/icon';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { getDocumentsList } from './documents';
import { useOpenUrl } from './useOpenUrl';

export const DocumentsList = observer(() => {
  const { get, currentLocale = LocaleCode.En, documentsLangs } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const openUrl = useOpenUrl();
  const tokens = useTokenSubTheme();
  const styles = getStyleDocumentsList(tokens);
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {get('documents')}
      </Text>
      {getDocumentsList(documentsLangs[currentLocale]).map(({ locale, link, screen }, index) => (
        <Touchable
          key={locale}
          role={link ? 'link' : 'button'}
          fades
          onPress={() => {
            if (link) void openUrl(link);
            if (screen) navigate(screen);
          }}
          style={[styles.row, index > 0 && styles.divided]}
        >
          <Text style={styles.label}>{get(locale)}</Text>
          <Icon name="IconChevronRight" color={tokens.Content.Secondary} />
        </Touchable>
      ))}
    </View>
  );
});

const getStyleDocumentsList = makeStyleSheetFromTheme(({ Content, Divider }) => ({
  block: { paddingTop: 20, borderTopWidth: 1, borderTopColor: Divider.Primary },
  title: { marginBottom: 4, fontSize: 20, lineHeight: 28, fontWeight: '700', color: Content.Primary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderTopColor: Divider.Primary },
  label: { flex: 1, fontSize: 16, lineHeight: 22, color: Content.Primary },
}));
