import { globalConfig } from '@/core/config';
import { useIsUserKnown } from '../useIsUserKnown';
import { AdditionalCard, HelpCard, MainCard, PersonalDataCard, SportCard } from './card-blocks';
import { FlatAdditional, FlatHelp, FlatMain, FlatSport } from './flat-blocks';

export { ExitButton } from './ExitButton';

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
