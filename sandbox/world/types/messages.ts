import type { Locale } from './names';

export interface MessageQuery {
  offset: number;
  limit: number;
  /** To the user alone, or to everybody. */
  direct?: boolean;
  read?: boolean;
  /** Milliseconds since 1970, both ends included. */
  from?: number;
  to?: number;
}

export interface MessageRecord {
  id: number;
  header: string;
  rendered_text: string;
  /** ISO 8601, UTC. */
  created_at: string;
  read_at: string | null;
}

export interface MessagePage {
  items: MessageRecord[];
  hasMore: boolean;
}

/** What the house writes: to one user when his money moves by itself, and to everybody at noon. */
export interface Messages {
  /** The latest first. */
  page(userId: string, query: MessageQuery, locale: Locale): MessagePage;
  unread(userId: string): { direct: number; broadcast: number };
  /** By this user alone. Without an id he has read them all. False if there is no such message. */
  read(userId: string, id?: number): boolean;
}
