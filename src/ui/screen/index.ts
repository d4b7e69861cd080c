export { HeaderGrabber } from './HeaderGrabber';
export { KeyboardAvoidingView } from './KeyboardAvoidingView';
export { NavigationRightBlock } from './NavigationRightBlock';
export { NavigationTitleHeader } from './NavigationTitleHeader';
export { OutdatedNotice } from './OutdatedNotice';
export { EScreenContainerType, ScreenContainer } from './ScreenContainer';
export { ScreenWrapper } from './ScreenWrapper';
export { TitleHeader } from './TitleHeader';
