import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScreenContainer } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';

/** The background and the insets of a page with its own header. */
export const BarePage = observer(({ children }: PropsWithChildren) => {
  const { BgSecondary } = useTokenSubTheme().Surface;
  return (
    <ScreenContainer
      hasTopInset
      topInsetColor={BgSecondary}
      hasBottomInset
      bottomInsetColor={BgSecondary}
      style={{ backgroundColor: BgSecondary }}
    >
      {children}
    </ScreenContainer>
  );
});
