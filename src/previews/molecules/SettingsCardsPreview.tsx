import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { SettingItem, type SettingRow } from '@/ui/blocks/SettingItem';
import { SettingsCard } from '@/ui/blocks/SettingsCard';
import { createToggle } from '@/ui/controls/toggle';
import { Icon } from '@/ui/icon';
import { GlobalColors, useTokenSubTheme } from '@/ui/theme';
import { doNothing, Sample } from '../Sample';

const SettingRows = observer(() => {
  const subtitle = useInject(ILocalizationServiceTid).get('all settings');
  const { Divider } = useTokenSubTheme();
  const rows: SettingRow[] = [
    { title: 'all settings', press: doNothing },
    { title: 'all settings', subtitle, press: doNothing },
    { title: 'show balance', subtitle, toggle: createToggle(true, doNothing) },
    { title: 'dark theme', toggle: createToggle(false, doNothing) },
  ];
  const divider = [styles.divider, { borderColor: Divider.Primary }];
  return rows.map((row, index) => (
    <SettingItem
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change their order
      key={index}
      {...row}
      containerStyle={index < rows.length - 1 && divider}
    />
  ));
});

const icon = (
  <View style={{ padding: 4, borderRadius: 4, backgroundColor: GlobalColors.Green[50] }}>
    <Icon name="Setting" size={12} color={GlobalColors.$Base[0]} />
  </View>
);

export const SettingsCardsPreview = () => (
  <Sample>
    <SettingsCard label="Settings" icon={icon} settingItems={<SettingRows />} />
    <SettingsCard settingItems={<SettingRows />} />
  </Sample>
);

const styles = StyleSheet.create({ divider: { paddingBottom: 11, borderBottomWidth: 1 } });
