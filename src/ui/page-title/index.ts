export { PageTitle } from './PageTitle';
export { type PageNavigation, PageNavigationContext } from './page-navigation';
export { usePageTitle } from './usePageTitle';
