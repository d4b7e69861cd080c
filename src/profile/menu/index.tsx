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

/** Used only while the flag `PROFILE_MAIN` is off. Otherwise, a row of the menu opens the personal data. */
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
