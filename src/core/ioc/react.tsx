import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';
import { container, type Token } from './container';

/**
 * Services that replace others in a part of the screen. For example, a hidden tab has its own copy of the theme
 * service, so that it can change its colours later than the visible tab. The keys are the tokens of the replaced
 * services.
 */
export type StandIns = ReadonlyMap<symbol, unknown>;

const ContainerContext = createContext<{ ioc?: typeof container; standIns?: StandIns }>({});
const given = { ioc: container };

export const IocProvider = ({ children }: PropsWithChildren) => (
  <ContainerContext value={given}>{children}</ContainerContext>
);

/** Makes `useInject` return the services in `standIns` for all components inside. */
export const StandInProvider = ({ standIns, children }: PropsWithChildren<{ standIns: StandIns }>) => {
  const { ioc } = useContext(ContainerContext);
  const value = useMemo(() => ({ ioc, standIns }), [ioc, standIns]);
  return <ContainerContext value={value}>{children}</ContainerContext>;
};

/**
 * Returns a service. Wrap the component in `observer` to render it again when the service's observable fields change.
 */
export const useInject = <Service,>(token: Token<Service>): Service => {
  const { ioc, standIns } = useContext(ContainerContext);
  if (!ioc) throw new Error('useInjection error: ioc is null');
  return (standIns?.get(token) as Service | undefined) ?? ioc.get(token);
};
