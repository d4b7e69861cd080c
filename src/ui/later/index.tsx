import type { ComponentType } from 'react';
import { createLater, useLater } from '@/core/later';
import { FullScreenLoader } from '../loaders';

/**
 * A component that the first script does without: `later(() => import('./SearchScreen'), 'SearchScreen')`. It follows
 * the first odds by itself, so that hardly anybody sees what stands in for it.
 */
export const later = <Module, Name extends keyof Module>(
  read: () => Promise<Module>,
  name: Name,
  Meanwhile: ComponentType = FullScreenLoader,
) => {
  const code = createLater(read);
  const Later = (props: object) => {
    const Component = useLater(code)?.[name] as ComponentType | undefined;
    return Component ? <Component {...props} /> : <Meanwhile />;
  };
  return Later as Module[Name];
};
