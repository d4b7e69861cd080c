import { use, useEffect, useRef } from 'react';
import { focusPageTitle, showWindowTitle } from '@/platform/page-title';
import type { Text } from '@/platform/text';
import { PageNavigationContext } from './page-navigation';

/**
 * Shows the title in the title of the browser's window while the page is visible. Returns a ref for the heading, which
 * screen readers read when the page opens. If the user returns to the page, the element that was focused last gets the
 * focus again instead.
 */
export const usePageTitle = (title = '') => {
  const navigation = use(PageNavigationContext);
  const heading = useRef<Text>(null);

  useEffect(() => {
    if (!navigation) return;
    const show = () => showWindowTitle(title);
    if (navigation.isFocused()) show();
    return navigation.addListener('focus', show);
  }, [navigation, title]);

  const hasTitle = title !== '';
  useEffect(() => {
    if (!navigation?.isFocused() || !hasTitle) return;
    const { type, index } = navigation.getState();
    // Only focus the title of a page that has opened on top of another. After a press on a tab, the tab keeps the
    // focus.
    if (type === 'stack' && index > 0) focusPageTitle(heading.current);
  }, [navigation, hasTitle]);

  return heading;
};
