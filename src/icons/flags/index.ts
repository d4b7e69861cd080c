/*
 * Pairs each flag's canvas size with a function that finds it under `icons.flags`. IconCNFlag is
 * square, the others are 4:3.
 */
import { deferredIcon } from '../deferred-icon';

export const IconCNFlag = deferredIcon(16, 16, (icons) => icons.flags.IconCNFlag);
export const IconKZFlag = deferredIcon(20, 15, (icons) => icons.flags.IconKZFlag);
export const IconRUFlag = deferredIcon(20, 15, (icons) => icons.flags.IconRUFlag);
export const IconUKFlag = deferredIcon(20, 15, (icons) => icons.flags.IconUKFlag);
export const IconUZFlag = deferredIcon(20, 15, (icons) => icons.flags.IconUZFlag);
