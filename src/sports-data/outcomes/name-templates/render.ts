import mustache from 'mustache';
import { CoreConfiguration } from '@/core/config/core-configuration';
import { templateTags } from '../../vocabulary/should-customize-name';
import { sectionFunctions } from './section-functions';

const OPTIONS = { tags: templateTags, escape: (value: string) => value };

/**
 * Fills in a name template, such as "{$competitor1} to score". Returns an invalid template unchanged, because an error
 * would hide all markets of the event.
 */
export const renderMustacheTemplate = (template: string, view: Record<string, string>): string => {
  const { customFunctions } = CoreConfiguration.getInstance().customMustacheFunctionsBuilder;
  const functions = customFunctions ? { ...sectionFunctions, ...customFunctions } : sectionFunctions;
  // Placeholders in the template, such as "competitor1", are replaced by entries of `functions` or `view`. If both have
  // an entry, the one in `functions` is used.
  const context = new mustache.Context(functions, new mustache.Context(view));
  try {
    return mustache.render(template, context, undefined, OPTIONS);
  } catch {
    return template;
  }
};
