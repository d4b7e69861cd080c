import { lazy, Suspense, useEffect, useState } from 'react';
import { selectAccountId } from '@/account/provider/selectors';
import { withRetry } from '@/core/retry';
import { useAppSelector } from '@/core/store';
import { Loader } from '@/ui/loaders';
import type { PanelContentProps } from '@/ui/overlays/panel';
import { FastOrdinarOpener } from '../fast-panel/FastOrdinarOpener';

type Contents = typeof import('./contents');

let contents: Contents | undefined;

const loadPanels = async () => {
  contents ??= await withRetry(() => import('./contents'), { maxAttempts: Number.POSITIVE_INFINITY });
  return contents;
};

const late = (name: keyof Contents) => {
  const Late = lazy(async () => ({ default: (await loadPanels())[name] }));
  return (props: PanelContentProps) => {
    // What is there already is drawn at once: the panel slides in as high as its first drawing.
    const [Content] = useState(() => contents?.[name] ?? Late);
    return (
      <Suspense fallback={<Loader isActive />}>
        <Content {...props} />
      </Suspense>
    );
  };
};

export const FastOrdinar = late('FastOrdinar');
export const BasketSettings = late('BasketSettings');
export const FavoriteAmountPanel = late('FavoriteAmountPanel');

/** Stands in the frame of the tabs. Guests never see the slip's panels, so their code comes with the account. */
export const SlipPanels = () => {
  const hasAccount = useAppSelector((state) => !!selectAccountId(state));
  useEffect(() => {
    if (hasAccount) void loadPanels();
  }, [hasAccount]);
  return <FastOrdinarOpener />;
};
