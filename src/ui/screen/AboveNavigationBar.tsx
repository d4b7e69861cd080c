import { observer } from 'mobx-react-lite';
import { Fragment, type PropsWithChildren } from 'react';
import { isAndroid } from '@/core/config';
import { useTokenSubTheme } from '@/ui/theme';
import { ScreenContainerView } from './ScreenContainerView';

const WithBottomInset = observer(({ children }: PropsWithChildren) => (
  <ScreenContainerView hasBottomInset bottomInsetColor={useTokenSubTheme().Surface.BgSecondary}>
    {children}
  </ScreenContainerView>
));

/**
 * Ends a web page or list above Android's navigation bar, where a tap could leave the app. Does nothing on other
 * systems. Don't use it in a `ScreenContainer` with `hasBottomInset`, which already adds this space.
 */
export const AboveNavigationBar = isAndroid ? WithBottomInset : Fragment;
