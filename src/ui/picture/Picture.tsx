import { Image, type ImageProps } from 'react-native';
import { useLostPicture } from './useLostPicture';

/** An image that is loaded again if loading it failed. */
export const Picture = (props: ImageProps) => {
  const { tries, noteFailure, noteSuccess } = useLostPicture();
  return <Image key={tries} onError={noteFailure} onLoad={noteSuccess} {...props} />;
};
