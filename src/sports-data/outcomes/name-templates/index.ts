export { shouldCustomizeName, templateTags } from '../../vocabulary/should-customize-name';
export { customizeGroupName } from './customize-group-name';
export { renderMustacheTemplate } from './render';
