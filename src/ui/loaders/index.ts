// `GradientLoader` isn't exported here, so that it loads after the first screen. Import it from its own file.
export { FullScreenLoader } from './FullScreenLoader';
export { Loader } from './Loader';
export { SkeletonBlock, SkeletonMask } from './SkeletonMask';
export { Spinner } from './Spinner';
