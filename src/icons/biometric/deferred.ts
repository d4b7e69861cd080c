import { whenDrawn } from '../frame';
import * as IconFaceIdModule from './IconFaceId';
import * as IconTouchIdModule from './IconTouchId';

export const IconFaceId = whenDrawn(() => IconFaceIdModule.IconFaceId);
export const IconTouchId = whenDrawn(() => IconTouchIdModule.IconTouchId);
