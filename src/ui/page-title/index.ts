export { PageTitle } from './PageTitle';
export { type PageNavigation, PageNavigationContext } from './page-navigation';
export { titleListeners, usePageTitle } from './usePageTitle';
