import type { CoveredContentProps } from './types';

export const CoveredContent = ({ children }: CoveredContentProps) => children;
