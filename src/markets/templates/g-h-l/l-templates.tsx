import type { FunctionComponent } from 'react';
import type { TemplateProps } from '../../vocabulary/template-types';
import { K2TemplateMobileNew, K3TemplateMobileNew } from '../k/k-templates';
import { G2TemplateMobileNew } from './g-template';
import { H2TemplateMobileNew } from './h-template';

const withGroupTitle = (Template: FunctionComponent<TemplateProps>) => (props: TemplateProps) => (
  <Template title={props.categoryMarket.outcomesGroup.name} {...props} />
);

export const LG2TemplateMobileNew = withGroupTitle(G2TemplateMobileNew);
export const LH2TemplateMobileNew = withGroupTitle(H2TemplateMobileNew);
export const LK2TemplateMobileNew = withGroupTitle(K2TemplateMobileNew);
export const LK3TemplateMobileNew = withGroupTitle(K3TemplateMobileNew);
