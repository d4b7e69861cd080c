import type { ComponentType } from 'react';
import { createLater, useLater } from '@/core/later';
import { FullScreenLoader } from '../loaders';

/**
 * Declares a component whose program code is loaded after the first odds are visible: `later(() =>
 * import('./SearchScreen'), 'SearchScreen')`. `Placeholder` is shown if the component is needed earlier.
 */
export const later = <Module, Name extends keyof Module>(
  read: () => Promise<Module>,
  name: Name,
  Placeholder: ComponentType = FullScreenLoader,
) => {
  const code = createLater(read);
  const Later = (props: object) => {
    const Component = useLater(code)?.[name] as ComponentType | undefined;
    return Component ? <Component {...props} /> : <Placeholder />;
  };
  return Later as Module[Name];
};
