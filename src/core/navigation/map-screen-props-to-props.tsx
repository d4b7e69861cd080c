import type { ComponentType } from 'react';

interface ScreenProps {
  route: { params?: object };
}

/** Turns a component into a screen. The component gets the route's parameters as props. */
export const mapScreenPropsToProps =
  <Props extends object>(Component: ComponentType<Props>) =>
  ({ route, ...own }: Partial<Props> & ScreenProps) => {
    const props = { ...own, ...route.params } as Props;
    return <Component {...props} />;
  };
