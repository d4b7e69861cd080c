export { PageTitle } from './PageTitle';
export { usePageTitle } from './usePageTitle';
