import type { ImageSourcePropType } from 'react-native';
import first from '@/assets/images/app-icons/ic_launcher.png';
import second from '@/assets/images/app-icons/ic_launcher2.png';
import third from '@/assets/images/app-icons/ic_launcher3.png';
import { EIcons } from './icon-names';

export const icons: { id: EIcons; preview: ImageSourcePropType }[] = [
  { id: EIcons.Icon1, preview: first },
  { id: EIcons.Icon2, preview: second },
  { id: EIcons.Icon3, preview: third },
];
