import type { ItemList } from './lists';

/** Shown from `activeFrom` to `activeTo`, both ISO 8601. */
export interface Banner {
  imageId: string;
  name?: string;
  activeFrom?: string | null;
  activeTo?: string | null;
}

export interface BannerList extends ItemList<Banner> {
  /** The pictures lie at this address, a slash and their `imageId`. */
  host: string;
}

export interface NotificationMessage {
  id: number;
  header: string;
  rendered_text: string;
  /** ISO 8601. */
  created_at: string;
  /** Empty or absent while unread. */
  read_at?: string | null;
}

export interface NotificationCounts {
  broadcast_unread: number;
  direct_unread: number;
}
