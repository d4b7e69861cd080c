export { customizeGroupName } from './customize-group-name';
export { renderMustacheTemplate } from './render';
export { shouldCustomizeName, templateTags } from './should-customize-name';
