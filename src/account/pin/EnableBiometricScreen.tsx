import { observer } from 'mobx-react-lite';
import { ScreenContainer } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';
import { EnableBiometricPage } from './EnableBiometricPage';

export const EnableBiometricScreen = observer(() => {
  const backgroundColor = useTokenSubTheme().Surface.BgSecondary;
  return (
    <ScreenContainer
      hasTopInset
      topInsetColor={backgroundColor}
      hasBottomInset
      bottomInsetColor={backgroundColor}
      style={{ backgroundColor }}
    >
      <EnableBiometricPage />
    </ScreenContainer>
  );
});
