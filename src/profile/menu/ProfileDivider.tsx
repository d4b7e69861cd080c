import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useTokenSubTheme } from '@/ui/theme';

export const ProfileDivider = observer(() => (
  <View style={{ height: 8, backgroundColor: useTokenSubTheme().Surface.BgPrimary }} />
));
