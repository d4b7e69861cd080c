import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { SettingItems, type SettingRow } from '@/ui/blocks/SettingItem';
import { SettingIcon, SettingsCard } from '@/ui/blocks/SettingsCard';
import type { IconName } from '@/ui/icon';
import { GlobalColors, useTokenSubTheme } from '@/ui/theme';
import { useIsUserKnown } from '../useIsUserKnown';
import {
  useGetAdditionalSettingsFields,
  useGetHelperSettingsFields,
  useGetMainSettingsFields,
  useGetSportFields,
  useGetSportFieldsNew,
} from './rows';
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

const HelpCard = observer(() => (
  <Card items={useSettingsMapping('HelperSettings')} testID="profile.support_block" />
));

const SportCard = observer(() => (
  <Card
    items={useGetSportFields()}
    testID="profile.sport_block"
    header={{ title: 'sport', icon: 'Sport', color: GlobalColors.Red[60] }}
  />
));

const MainCard = observer(() => (
  <Card
    items={useSettingsMapping('MainSettings')}
    testID="profile.settings_block"
    header={{ title: 'settings', icon: 'Setting', color: '#FF9E00' }}
  />
));

const PersonalDataCard = observer(() => (
  <Card
    items={useSettingsMapping('PersonalDataSettings')}
    testID="profile.personal_data_block"
    header={{ title: 'personal data', icon: 'ProfileMonotone', color: '#4E7FFF' }}
  />
));

const AdditionalCard = observer(() => (
  <Card
    items={useSettingsMapping('AdditionalSettings')}
    testID="profile.additional_block"
    header={{ title: 'additionally', icon: 'Company', color: '#FFD240' }}
  />
));

const ProfileDivider = observer(() => (
  <View style={{ height: 8, backgroundColor: useTokenSubTheme().Surface.BgPrimary }} />
));

const block = (useRows: typeof useGetSportFieldsNew) =>
  observer(() => (
    <>
      <SettingItems items={useRows()} />
      <ProfileDivider />
    </>
  ));

const FlatHelp = block(useGetHelperSettingsFields);
const FlatSport = block(useGetSportFieldsNew);
const FlatMain = block(useGetMainSettingsFields);

/**
 * The rows "Feedback" and "About the company" on the profile page. Signed-in users also see a divider, because the
 * log-out button follows.
 */
const FlatAdditional = observer(() => {
  const isUserKnown = useIsUserKnown();
  return (
    <>
      <SettingItems items={useGetAdditionalSettingsFields()} />
      {isUserKnown && <ProfileDivider />}
    </>
  );
});

const isFlat = () => globalConfig.FEATURE_FLAGS.PROFILE_MAIN;

export const HelperBlocks = () => (isFlat() ? <FlatHelp /> : <HelpCard />);
export const SportMenu = () => (isFlat() ? <FlatSport /> : <SportCard />);
export const MainSettings = () => (isFlat() ? <FlatMain /> : <MainCard />);
export const AdditionalSettings = () => (isFlat() ? <FlatAdditional /> : <AdditionalCard />);

/**
 * A card that opens the user's personal data. It is visible only if the flag `PROFILE_MAIN` is off. Otherwise, the menu
 * has a row for this.
 */
export const PersonalDataSettings = () => {
  const isUserKnown = useIsUserKnown();
  return isUserKnown && !isFlat() && <PersonalDataCard />;
};

export const Settings = () => (
  <>
    <MainSettings />
    <PersonalDataSettings />
    <AdditionalSettings />
  </>
);
