import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useTokenSubTheme } from '@/ui/theme';

/** Separates the blocks of the menu if the flag `PROFILE_MAIN` is on. */
export const ProfileDivider = observer(() => (
  <View style={{ height: 8, backgroundColor: useTokenSubTheme().Surface.BgPrimary }} />
));
