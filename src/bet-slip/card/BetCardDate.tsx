import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/dates/format';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

export const CONTENT_CARD_BET_DATE = 'D MMMM';
export const CONTENT_CARD_BET_TIME = 'HH:mm';

export const BetCardDate = observer(({ eventDate }: { eventDate: string }) => {
  const { Content } = useTokenSubTheme();
  const { currentLocale } = useInject(ILocalizationServiceTid);
  return (
    <View key={currentLocale} style={styles.row}>
      {[CONTENT_CARD_BET_DATE, CONTENT_CARD_BET_TIME].map((form) => (
        <TextComponent
          key={form}
          text={formatDate(eventDate, form)}
          size="m14"
          weightType="normal"
          height="m"
          color={Content.SecondaryNew}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 } });
