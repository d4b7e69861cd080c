export { ShadowView } from './ShadowView';
export { EShadowViewTypes } from './styles';
