import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { formattedTime, hasNumericContent, naturalDateFormat } from '@/core/dates/format';
import { useToday } from '@/core/hooks/useToday';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { narrowTextLimit, Text } from '@/platform/text';
import { useTokenSubTheme } from '@/ui/theme';

interface StartTimeProps {
  date: string;
  withDay: boolean;
}

export const StartTime = observer(({ date, withDay }: StartTimeProps) => {
  const { get, currentLocale } = useInject(ILocalizationServiceTid);
  const { Content } = useTokenSubTheme();
  useToday();
  const day = naturalDateFormat(date);
  return (
    // Draw a new element for each time. Otherwise, the old time would stay on pages that the browser translates.
    <Text key={date} {...narrowTextLimit} numberOfLines={1} style={[styles.text, { color: Content.Primary }]}>
      {formattedTime(date)}
      {withDay && !!day && (
        // Draw the text again when the language changes, because it contains the name of the month.
        <Text key={currentLocale} style={{ color: Content.Secondary }}>
          {` • ${hasNumericContent(day) ? day : get(day as TextKey)}`}
        </Text>
      )}
    </Text>
  );
});

const styles = StyleSheet.create({
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, fontWeight: '500' },
});
