// `logo-page.ts` isn't exported here, so that it loads after the first screen. Import it from its own file.
export { type Canvas, createSvg, type SizingProps } from './create-svg';
