import { Image, type ImageProps } from 'react-native';
import { useImageRetry } from './useImageRetry';

/** An image that is loaded again if loading it failed. */
export const Picture = (props: ImageProps) => {
  const { tries, reportFailure, reportSuccess } = useImageRetry();
  return <Image key={tries} onError={reportFailure} onLoad={reportSuccess} {...props} />;
};
