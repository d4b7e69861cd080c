// `AboveNavigationBar` isn't exported here, so that it loads after the first screen. Import it from its own file.
export { ErrorPage } from './ErrorPage';
export { FormScroll } from './FormScroll';
export { HeaderGrabber } from './HeaderGrabber';
export { KeyboardAvoidingView } from './KeyboardAvoidingView';
export { NavigationRightBlock } from './NavigationRightBlock';
export { NavigationTitleHeader } from './NavigationTitleHeader';
export { OutdatedNotice } from './OutdatedNotice';
export { EScreenContainerType, ScreenContainer } from './ScreenContainer';
export { ScreenWrapper } from './ScreenWrapper';
export { ClosedScreenNotice, screenLayout } from './screen-layout';
export { TitleHeader } from './TitleHeader';
