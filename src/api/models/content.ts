import {
  asText,
  isoDate,
  list,
  numberOrZero,
  opaqueId,
  optional,
  orNull,
  record,
  type TypeOf,
  text,
  withDefault,
} from '../records';

/** A banner that is visible from `activeFrom` to `activeTo`. */
export const banner = record({
  imageId: asText,
  name: optional(text),
  activeFrom: optional(orNull(isoDate)),
  activeTo: optional(orNull(isoDate)),
});
export type Banner = TypeOf<typeof banner>;

/** The list may be absent on servers without banners. */
export const bannerList = withDefault(
  record({
    /** The address of a banner's picture consists of this text, a slash and the banner's `imageId`. */
    host: withDefault(text, ''),
    items: list(banner),
  }),
  { host: '', items: [] },
);
export type BannerList = TypeOf<typeof bannerList>;

export const notificationMessage = record({
  id: opaqueId,
  header: withDefault(text, ''),
  rendered_text: withDefault(text, ''),
  created_at: optional(isoDate),
  /** When the user has read the message. Empty or absent while it is unread. */
  read_at: optional(orNull(text)),
});
export type NotificationMessage = TypeOf<typeof notificationMessage>;

export const notificationCounts = record({ broadcast_unread: numberOrZero, direct_unread: numberOrZero });
export type NotificationCounts = TypeOf<typeof notificationCounts>;
