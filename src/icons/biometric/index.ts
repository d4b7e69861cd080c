export { IconFaceId } from './IconFaceId';
export { IconTouchId } from './IconTouchId';
