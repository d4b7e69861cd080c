import { useWindowDimensions } from 'react-native';

/** Of a phone; in a wider window what fits a phone's width grows no further. */
const WIDEST_PHONE = 440;

export const usePhoneWidth = () => Math.min(useWindowDimensions().width, WIDEST_PHONE);
