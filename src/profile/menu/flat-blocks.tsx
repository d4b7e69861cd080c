import { observer } from 'mobx-react-lite';
import { SettingItems } from '@/ui/blocks/SettingItem';
import { useIsUserKnown } from '../useIsUserKnown';
import { ProfileDivider } from './ProfileDivider';
import {
  useGetAdditionalSettingsFields,
  useGetHelperSettingsFields,
  useGetMainSettingsFields,
  useGetSportFieldsNew,
} from './rows';

const block = (useRows: typeof useGetSportFieldsNew) =>
  observer(() => (
    <>
      <SettingItems items={useRows()} />
      <ProfileDivider />
    </>
  ));

export const FlatHelp = block(useGetHelperSettingsFields);
export const FlatSport = block(useGetSportFieldsNew);
export const FlatMain = block(useGetMainSettingsFields);

/**
 * The rows "Feedback" and "About the company" on the profile page. Signed-in users also see a divider, because the
 * log-out button follows.
 */
export const FlatAdditional = observer(() => {
  const isUserKnown = useIsUserKnown();
  return (
    <>
      <SettingItems items={useGetAdditionalSettingsFields()} />
      {isUserKnown && <ProfileDivider />}
    </>
  );
});
