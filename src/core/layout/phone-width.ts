import { useWindowDimensions } from 'react-native';

/** The width of the largest phones. In wider windows, the layout doesn't grow any further. */
const WIDEST_PHONE = 440;

export const usePhoneWidth = () => Math.min(useWindowDimensions().width, WIDEST_PHONE);
