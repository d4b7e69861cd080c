/** The text names the service, the type what is got by it. */
export type Token<Service> = symbol & { readonly service?: Service };

/** One text is one token, wherever it is made: so a caller and the class it gets need not know each other. */
export const createToken = <Service>(text: string) => Symbol.for(text) as Token<Service>;

const sources = new Map<symbol, () => unknown>();

/** The services of the app, bound to their tokens at launch. */
export const container = {
  get: <Service>(token: Token<Service>) => {
    const give = sources.get(token);
    if (!give) throw new Error(`Nothing is bound to ${String(token)}`);
    return give() as Service;
  },
  set: <Service>(token: Token<Service>, service: Service) => void sources.set(token, () => service),
};

type TokensOf<Services extends unknown[]> = { [Place in keyof Services]: Token<Services[Place]> };

/** Binds a class whose one instance is made when somebody first asks for it. */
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

/** Binds a class of which whoever asks gets an instance of his own. */
export const bindEach = <Service>(token: Token<Service>, Class: new () => Service) =>
  void sources.set(token, () => new Class());
