import type { FunctionComponent } from 'react';
import type { TemplateProps } from '../vocabulary/template-types';
import { G2TemplateMobileNew } from './g-h-l/g-template';
import { H2TemplateMobileNew } from './g-h-l/h-template';
import {
  LG2TemplateMobileNew,
  LH2TemplateMobileNew,
  LK2TemplateMobileNew,
  LK3TemplateMobileNew,
} from './g-h-l/l-templates';
import { K1TemplateMobileNew, K2TemplateMobileNew, K3TemplateMobileNew } from './k/k-templates';
import { SK2TemplateMobileNew, SK3TemplateMobileNew } from './k/sk-templates';
import { UnknownTemplateMobileNew } from './k/unknown-template';

const templates: Partial<Record<string, FunctionComponent<TemplateProps>>> = {
  K1Template: K1TemplateMobileNew,
  K2Template: K2TemplateMobileNew,
  K3Template: K3TemplateMobileNew,
  SK2Template: SK2TemplateMobileNew,
  SK3Template: SK3TemplateMobileNew,
  G2Template: G2TemplateMobileNew,
  H2Template: H2TemplateMobileNew,
  LG2Template: LG2TemplateMobileNew,
  LH2Template: LH2TemplateMobileNew,
  LK2Template: LK2TemplateMobileNew,
  LK3Template: LK3TemplateMobileNew,
};

/**
 * Returns the component that arranges the outcomes of a market. `id` is the name of a template, such as "K1Template",
 * which the server sends with each market.
 */
export const getTemplate = (id: string) => templates[id] ?? UnknownTemplateMobileNew;
