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
 * The last rows of the menu's settings, with a divider below them. Guests don't see the divider, because their menu
 * ends here.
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
