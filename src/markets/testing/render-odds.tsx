import type { PropsWithChildren, ReactElement } from 'react';
import { OddsPage } from '@/sports-data/odds-age';
import { renderInKit } from '@/ui/testing/render-in-kit';

const CurrentOdds = ({ children }: PropsWithChildren) => (
  <OddsPage currentAt={undefined}>{children}</OddsPage>
);

/**
 * Renders an element in tests as if live updates kept its odds current. Otherwise, the buttons for odds would be
 * disabled.
 */
export const renderOdds = (element: ReactElement) => renderInKit(element, CurrentOdds);
