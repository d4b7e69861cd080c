import type { ComponentType } from 'react';

interface ScreenProps {
  route: { params?: object };
}

/** Makes a screen of a component that knows nothing of routes: their parameters arrive as its properties. */
export const mapScreenPropsToProps =
  <Props extends object>(Component: ComponentType<Props>) =>
  ({ route, ...own }: Partial<Props> & ScreenProps) => {
    const props = { ...own, ...route.params } as Props;
    return <Component {...props} />;
  };
