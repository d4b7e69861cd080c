import type { BeneathProps } from './types';

export const Beneath = ({ children }: BeneathProps) => children;
