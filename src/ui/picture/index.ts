export { Picture } from './Picture';
export { useImageRetry } from './useImageRetry';
