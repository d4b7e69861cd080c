import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

const text = { size: 'm14', height: 'm' } as const;

const LabelledRow = observer(({ label, values }: { label: TextKey; values: readonly string[] }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Primary, Secondary } = useTokenSubTheme().Content;
  return (
    <View style={styles.row}>
      <TextComponent {...text} text={get(label)} weightType="regular" color={Secondary} />
      <View style={styles.values}>
        {values.map((value) => (
          <TextComponent key={value} {...text} text={value} weightType="semibold" color={Primary} />
        ))}
      </View>
    </View>
  );
});

export const TransactionPanelMethod = ({ methodName }: { methodName?: string }) => (
  <LabelledRow label="method" values={methodName ? [methodName] : []} />
);

export const TransactionPanelDate = ({ time, date }: { time: string; date: string }) => (
  <LabelledRow label="date" values={[time, date].filter(Boolean)} />
);

interface TransactionPanelInfoProps {
  methodName?: string;
  formattedTime: string;
  formattedDate: string;
}

export const TransactionPanelInfo = observer(
  ({ methodName, formattedTime, formattedDate }: TransactionPanelInfoProps) => {
    const { Divider } = useTokenSubTheme();
    return (
      <View style={styles.info}>
        <TransactionPanelMethod methodName={methodName} />
        <View style={[styles.divider, { backgroundColor: Divider.Primary }]} />
        <TransactionPanelDate time={formattedTime} date={formattedDate} />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  info: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 14 },
  values: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 8 },
  divider: { height: 1 },
});
