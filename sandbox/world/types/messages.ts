import type { Locale } from './names';

export interface MessageQuery {
  offset: number;
  limit: number;
  /** True for messages to this user alone, false for messages to everybody. */
  direct?: boolean;
  read?: boolean;
  /** Returns only messages that were sent from this time up to `to`, in milliseconds since 1970. */
  from?: number;
  to?: number;
}

export interface MessageRecord {
  id: number;
  header: string;
  rendered_text: string;
  /** When the message was sent, in UTC, such as 2026-05-16T12:00:00.000Z. */
  created_at: string;
  read_at: string | null;
}

export interface MessagePage {
  items: MessageRecord[];
  hasMore: boolean;
}

/** The bookmaker's messages: to single users about settled bets and payments, and to everybody each day at noon. */
export interface Messages {
  /** Returns one page of a user's messages, latest first. */
  page(userId: string, query: MessageQuery, locale: Locale): MessagePage;
  unread(userId: string): { direct: number; broadcast: number };
  /**
   * Marks a message as read by this user. Without an id, marks all messages. Returns false if the message doesn't
   * exist.
   */
  read(userId: string, id?: number): boolean;
}
