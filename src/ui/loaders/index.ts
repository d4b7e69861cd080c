export { FullScreenLoader } from './FullScreenLoader';
export { GradientLoader } from './GradientLoader';
export { Loader } from './Loader';
export { SkeletonBlock, SkeletonMask } from './SkeletonMask';
