import type { PropsWithChildren } from 'react';

export type BeneathProps = PropsWithChildren<{ isCovered: boolean }>;
