/**
 * Identifies a service in the container below, which provides all services of the app. The type parameter is the type
 * of the service.
 */
export type Token<Service> = symbol & { readonly service?: Service };

/** Creates the key by which other code gets a service from `container`. */
export const createToken = <Service>(text: string) => Symbol.for(text) as Token<Service>;

const sources = new Map<symbol, () => unknown>();

/** Provides the app's services. `app/bindings/` registers them at the start. */
export const container = {
  get: <Service>(token: Token<Service>) => {
    const give = sources.get(token);
    if (!give) throw new Error(`Nothing is bound to ${String(token)}`);
    return give() as Service;
  },
  set: <Service>(token: Token<Service>, service: Service) => void sources.set(token, () => service),
};

type TokensOf<Services extends unknown[]> = { [Place in keyof Services]: Token<Services[Place]> };

/** Registers a class with a single instance, which is created at its first use. */
export const bindSingle = <Service, Services extends unknown[]>(
  token: Token<Service>,
  Class: new (...services: Services) => Service,
  ...services: TokensOf<Services>
) => {
  sources.set(token, () => {
    const service = new Class(...(services.map(container.get) as Services));
    container.set(token, service);
    return service;
  });
};

/** Registers a class of which every caller gets a new instance. */
export const bindEach = <Service>(token: Token<Service>, Class: new () => Service) =>
  void sources.set(token, () => new Class());
