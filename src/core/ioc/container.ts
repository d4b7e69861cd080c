import { Container, type MapToResolvedValueInjectOptions, type ServiceIdentifier } from 'inversify';

export type Token<Service> = ServiceIdentifier<Service> & symbol;

/** One text is one token, wherever it is made: so a caller and the class it gets need not know each other. */
export const createToken = <Service>(text: string) => Symbol.for(text) as Token<Service>;

type TokensOf<Services extends unknown[]> = { [Place in keyof Services]: Token<Services[Place]> };

/** The services of the app, bound to their tokens at launch. */
export const container = new Container({ defaultScope: 'Singleton' });

/** Binds a class whose one instance is made when somebody first asks for it. */
export const bindSingle = <Service, Services extends unknown[]>(
  token: Token<Service>,
  Class: new (...services: Services) => Service,
  ...services: TokensOf<Services>
) => {
  container
    .bind<Service>(token)
    .toResolvedValue<Services>(
      (...resolved) => new Class(...resolved),
      services as MapToResolvedValueInjectOptions<Services>,
    )
    .inSingletonScope();
};
