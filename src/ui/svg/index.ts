export { type Canvas, createSvg, type SizingProps } from './create-svg';
export { generateHTMLToDisplayLogo, LOGO_LOST } from './logo-page';
