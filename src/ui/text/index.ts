export { SearchTextComponent } from './SearchTextComponent';
export { TextComponent, type TextComponentProps } from './TextComponent';
