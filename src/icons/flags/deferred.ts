/*
 * Puts off reading each flag's component until its wrapper renders. `whenDrawn` then calls the
 * function, which looks the flag up on the module's namespace, and passes all props on.
 */
import { whenDrawn } from '../frame';
import * as IconCNFlagModule from './IconCNFlag';
import * as IconKZFlagModule from './IconKZFlag';
import * as IconRUFlagModule from './IconRUFlag';
import * as IconUKFlagModule from './IconUKFlag';
import * as IconUZFlagModule from './IconUZFlag';

export const IconCNFlag = whenDrawn(() => IconCNFlagModule.IconCNFlag);
export const IconKZFlag = whenDrawn(() => IconKZFlagModule.IconKZFlag);
export const IconRUFlag = whenDrawn(() => IconRUFlagModule.IconRUFlag);
export const IconUKFlag = whenDrawn(() => IconUKFlagModule.IconUKFlag);
export const IconUZFlag = whenDrawn(() => IconUZFlagModule.IconUZFlag);
