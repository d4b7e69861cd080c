import { Image, type ImageProps } from 'react-native';
import { useLostPicture } from './useLostPicture';

/** A picture from the network, which in a browser all are. One that got lost on its way comes later. */
export const Picture = (props: ImageProps) => {
  const { tries, noteFailure, noteSuccess } = useLostPicture();
  return <Image key={tries} onError={noteFailure} onLoad={noteSuccess} {...props} />;
};
