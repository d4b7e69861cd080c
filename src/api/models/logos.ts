import type { LogoEntityType, LogoExtension } from '@/core/wire';
import type { ItemList } from './lists';

export interface Logo {
  logoUrl?: string;
  extension?: LogoExtension;
}

export interface LogoItem {
  /** The competitor, tournament or player. */
  entityId: number;
  logo?: Logo | null;
}

export interface LogoList extends ItemList<LogoItem> {
  entityType: LogoEntityType;
}
