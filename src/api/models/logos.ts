import { LogoEntityType, type LogoExtension } from '@/core/wire';
import { list, number, oneOf, oneOfValues, optional, orNull, record, type TypeOf, text } from '../records';

export const logo = record({ logoUrl: optional(text), extension: optional(oneOf<LogoExtension>()) });
export type Logo = TypeOf<typeof logo>;

export const logoItem = record({
  /** The id of a competitor, tournament or player. */
  entityId: number,
  logo: optional(orNull(logo)),
});
export type LogoItem = TypeOf<typeof logoItem>;

export const logoList = record({ entityType: oneOfValues(LogoEntityType), items: list(logoItem) });
export type LogoList = TypeOf<typeof logoList>;
