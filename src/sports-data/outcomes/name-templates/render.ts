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
  // Look up each key of the template, such as "competitor1", first in `functions` and then in `view`.
  const context = new mustache.Context(functions, new mustache.Context(view));
  try {
    return mustache.render(template, context, undefined, OPTIONS);
  } catch {
    return template;
  }
};
