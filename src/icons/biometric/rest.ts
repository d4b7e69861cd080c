import { later } from '../frame';
import * as IconFaceIdModule from './IconFaceId';
import * as IconTouchIdModule from './IconTouchId';

export const IconFaceId = later(() => IconFaceIdModule.IconFaceId);
export const IconTouchId = later(() => IconTouchIdModule.IconTouchId);
