import { createContext, type PropsWithChildren, useContext } from 'react';
import { OutdatedNotice } from '@/ui/screen';
import { useIsOutdated } from './useIsOutdated';

const Outdated = createContext(false);

/** For whatever shows an odd: an outdated one is dimmed and takes no press. */
export const useAreOddsOutdated = () => useContext(Outdated);

interface OddsPageProps {
  /** When the last request that was answered left. Nothing while a stream keeps them so, or before there are any. */
  currentAt?: number;
  /** The last request for them has. */
  hasFailed?: boolean;
}

/** Stands around a page or list of odds, and says so below it when they no longer follow the server's. */
export const OddsPage = ({ currentAt, hasFailed = false, children }: PropsWithChildren<OddsPageProps>) => {
  const isOutdated = useIsOutdated(currentAt, hasFailed);
  return (
    <Outdated.Provider value={isOutdated}>
      {children}
      <OutdatedNotice isOutdated={isOutdated} />
    </Outdated.Provider>
  );
};
