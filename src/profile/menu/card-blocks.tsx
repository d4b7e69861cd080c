import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { SettingItems, type SettingRow } from '@/ui/blocks/SettingItem';
import { SettingIcon, SettingsCard } from '@/ui/blocks/SettingsCard';
import type { IconName } from '@/ui/icon';
import { GlobalColors } from '@/ui/theme';
import { useGetSportFields } from './rows';
import { useSettingsMapping } from './useSettingsMapping';

interface CardProps {
  items: readonly SettingRow[];
  testID: string;
  header?: { title: TextKey; icon: IconName; color: string };
}

const Card = observer(({ items, testID, header }: CardProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <SettingsCard
      testID={testID}
      settingItems={<SettingItems items={items} />}
      label={header && get(header.title)}
      icon={
        header && (
          <SettingIcon iconName={header.icon} backgroundColor={header.color} testID={`${testID}.icon`} />
        )
      }
    />
  );
});

export const HelpCard = observer(() => (
  <Card items={useSettingsMapping('HelperSettings')} testID="profile.support_block" />
));

export const SportCard = observer(() => (
  <Card
    items={useGetSportFields()}
    testID="profile.sport_block"
    header={{ title: 'sport', icon: 'Sport', color: GlobalColors.Red[60] }}
  />
));

export const MainCard = observer(() => (
  <Card
    items={useSettingsMapping('MainSettings')}
    testID="profile.settings_block"
    header={{ title: 'settings', icon: 'Setting', color: '#FF9E00' }}
  />
));

export const PersonalDataCard = observer(() => (
  <Card
    items={useSettingsMapping('PersonalDataSettings')}
    testID="profile.personal_data_block"
    header={{ title: 'personal data', icon: 'ProfileMonotone', color: '#4E7FFF' }}
  />
));

export const AdditionalCard = observer(() => (
  <Card
    items={useSettingsMapping('AdditionalSettings')}
    testID="profile.additional_block"
    header={{ title: 'additionally', icon: 'Company', color: '#FFD240' }}
  />
));
