export { PageTitle } from './PageTitle';
export { titleListeners, usePageTitle } from './usePageTitle';
