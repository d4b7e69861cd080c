import { createContext, type PropsWithChildren, useContext } from 'react';
import { OutdatedNotice } from '@/ui/screen';
import { useIsOutdated } from './useIsOutdated';

// Outside an `OddsPage`, odds count as outdated, because nothing checks their age.
const Outdated = createContext(true);

/** Returns whether the odds on the current page may be outdated. Users can't bet on them then. */
export const useAreOddsOutdated = () => useContext(Outdated);

interface OddsPageProps {
  /**
   * When the last successful request for odds was sent. Undefined while a stream keeps the odds current, and before the
   * first response.
   */
  currentAt: number | undefined;
  /** True if the last request for odds failed. */
  hasFailed?: boolean;
}

/** Wraps a page or list with odds. If the odds may be outdated, it disables them and shows a notice at the bottom. */
export const OddsPage = ({ currentAt, hasFailed = false, children }: PropsWithChildren<OddsPageProps>) => {
  const isOutdated = useIsOutdated(currentAt, hasFailed);
  return (
    <Outdated.Provider value={isOutdated}>
      {children}
      <OutdatedNotice isOutdated={isOutdated} />
    </Outdated.Provider>
  );
};
