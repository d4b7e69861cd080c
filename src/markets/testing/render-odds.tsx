import type { PropsWithChildren, ReactElement } from 'react';
import { OddsPage } from '@/sports-data/odds-age';
import { renderInKit } from '@/ui/testing/render-in-kit';

const CurrentOdds = ({ children }: PropsWithChildren) => (
  <OddsPage currentAt={undefined}>{children}</OddsPage>
);

/** Renders an element in tests, on a page whose odds are current. On any other page, buttons for odds are disabled. */
export const renderOdds = (element: ReactElement) => renderInKit(element, CurrentOdds);
