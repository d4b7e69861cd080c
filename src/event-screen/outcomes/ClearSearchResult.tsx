import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

/** Shown on the page of a match if none of its markets matches the search text. */
export const ClearSearchResult = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Content } = useTokenSubTheme();
  return (
    <View style={styles.area}>
      <Icon name="ClearResultSearch" />
      <TextComponent
        text={get('enter the name of')}
        size="m14"
        height="m"
        color={Content.Secondary}
        textStyle={styles.text}
        style={styles.textBox}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  textBox: { width: '70%' },
  text: { textAlign: 'center' },
});
