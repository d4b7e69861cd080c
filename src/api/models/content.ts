import {
  list,
  moment,
  number,
  numberOrZero,
  optional,
  or,
  orNull,
  record,
  type TypeOf,
  text,
} from '../records';

/** Shown from `activeFrom` to `activeTo`. */
export const banner = record({
  imageId: text,
  name: optional(text),
  activeFrom: optional(orNull(moment)),
  activeTo: optional(orNull(moment)),
});
export type Banner = TypeOf<typeof banner>;

/** A server that has none may leave the list out. */
export const bannerList = or(
  record({
    /** The pictures lie at this address, a slash and their `imageId`. */
    host: or(text, ''),
    items: list(banner),
  }),
  { host: '', items: [] },
);
export type BannerList = TypeOf<typeof bannerList>;

export const notificationMessage = record({
  id: number,
  header: or(text, ''),
  rendered_text: or(text, ''),
  created_at: optional(moment),
  /** Empty or absent while unread. */
  read_at: optional(orNull(text)),
});
export type NotificationMessage = TypeOf<typeof notificationMessage>;

export const notificationCounts = record({ broadcast_unread: numberOrZero, direct_unread: numberOrZero });
export type NotificationCounts = TypeOf<typeof notificationCounts>;
