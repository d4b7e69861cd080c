import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';
import { container, type Token } from './container';

/** Services by the tokens of those in whose place they are. */
export type StandIns = ReadonlyMap<symbol, unknown>;

const ContainerContext = createContext<{ ioc?: typeof container; standIns?: StandIns }>({});
const given = { ioc: container };

export const IocProvider = ({ children }: PropsWithChildren) => (
  <ContainerContext value={given}>{children}</ContainerContext>
);

/** What is drawn below it gets other services in the place of some. */
export const StandInProvider = ({ standIns, children }: PropsWithChildren<{ standIns: StandIns }>) => {
  const { ioc } = useContext(ContainerContext);
  const value = useMemo(() => ({ ioc, standIns }), [ioc, standIns]);
  return <ContainerContext value={value}>{children}</ContainerContext>;
};

/** The service bound to the token. What it shows follows its observable fields in an `observer`. */
export const useInject = <Service,>(token: Token<Service>): Service => {
  const { ioc, standIns } = useContext(ContainerContext);
  if (!ioc) throw new Error('useInjection error: ioc is null');
  return (standIns?.get(token) as Service | undefined) ?? ioc.get(token);
};
