import type { RefObject } from 'react';

export type SidewaysList = RefObject<{ getScrollableNode?(): unknown } | null>;
