import type { Container } from 'inversify';
import { createContext, type PropsWithChildren, useContext } from 'react';
import { container, type Token } from './container';

const ContainerContext = createContext<{ ioc?: Container }>({});
const given = { ioc: container };

export const IocProvider = ({ children }: PropsWithChildren) => (
  <ContainerContext value={given}>{children}</ContainerContext>
);

/** The service bound to the token. What it shows follows its observable fields in an `observer`. */
export const useInject = <Service,>(token: Token<Service>): Service => {
  const { ioc } = useContext(ContainerContext);
  if (!ioc) throw new Error('useInjection error: ioc is null');
  return ioc.get(token);
};
