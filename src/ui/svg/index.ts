export { type Canvas, createSvg, type SizingProps } from './create-svg';
export { generateHTMLToDisplayLogo } from './logo-page';
