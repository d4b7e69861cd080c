import mustache from 'mustache';
import { CoreConfiguration } from '@/core/config/core-configuration';
import { templateTags } from '../../vocabulary/should-customize-name';
import { sectionFunctions } from './section-functions';

const OPTIONS = { tags: templateTags, escape: (value: string) => value };

/** A text that is no valid template is shown as it stands: it must not cost an event all its markets. */
export const renderMustacheTemplate = (template: string, view: Record<string, string>): string => {
  const { customFunctions } = CoreConfiguration.getInstance().customMustacheFunctionsBuilder;
  const functions = customFunctions ? { ...sectionFunctions, ...customFunctions } : sectionFunctions;
  // What the functions lack is looked up in the view.
  const context = new mustache.Context(functions, new mustache.Context(view));
  try {
    return mustache.render(template, context, undefined, OPTIONS);
  } catch {
    return template;
  }
};
