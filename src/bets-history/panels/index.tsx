import { type ComponentType, lazy, Suspense, useState } from 'react';
import { withRetry } from '@/core/retry';
import { Loader } from '@/ui/loaders';
import type { PanelContentProps } from '@/ui/overlays/panel';
import type { BetPanelParameters } from '../card/BetBottomPanel';

type Contents = typeof import('./contents');

let contents: Contents | undefined;

/** The list of bets has them loaded before any can be opened. */
export const loadPanels = async () => {
  contents ??= await withRetry(() => import('./contents'), { maxAttempts: Number.POSITIVE_INFINITY });
  return contents;
};

const late = <Props extends object>(choose: (loaded: Contents) => ComponentType<Props>) => {
  const Late = lazy(async () => ({ default: choose(await loadPanels()) }));
  return (props: Props) => {
    // What is there already is drawn at once: the panel slides in as high as its first drawing.
    const [Content] = useState<ComponentType<Props>>(() => (contents ? choose(contents) : Late));
    return (
      <Suspense fallback={<Loader isActive />}>
        <Content {...props} />
      </Suspense>
    );
  };
};

export const BetBottomPanel = late<BetPanelParameters & PanelContentProps>((loaded) => loaded.BetBottomPanel);
export const BetsTypes = late<PanelContentProps>((loaded) => loaded.BetsTypes);
