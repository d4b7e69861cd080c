/*
 * Hands `later` a function for each flag instead of the component, so nothing is read from the
 * flag's module namespace until that function is called.
 */
import { later } from '../frame';
import * as IconCNFlagModule from './IconCNFlag';
import * as IconKZFlagModule from './IconKZFlag';
import * as IconRUFlagModule from './IconRUFlag';
import * as IconUKFlagModule from './IconUKFlag';
import * as IconUZFlagModule from './IconUZFlag';

export const IconCNFlag = later(() => IconCNFlagModule.IconCNFlag);
export const IconKZFlag = later(() => IconKZFlagModule.IconKZFlag);
export const IconRUFlag = later(() => IconRUFlagModule.IconRUFlag);
export const IconUKFlag = later(() => IconUKFlagModule.IconUKFlag);
export const IconUZFlag = later(() => IconUZFlagModule.IconUZFlag);
