import type { PropsWithChildren } from 'react';

export type CoveredContentProps = PropsWithChildren<{ isCovered: boolean }>;
