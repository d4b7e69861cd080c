export { SearchTextComponent } from './SearchTextComponent';
export { TextComponent, type TextComponentProps } from './TextComponent';
export { useFittingSize } from './useFittingSize';
