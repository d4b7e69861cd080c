export { Picture } from './Picture';
export { useLostPicture } from './useLostPicture';
