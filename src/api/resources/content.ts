import { bannerList, notificationCounts, notificationMessage } from '../models/content';
import { offsetPage } from '../models/lists';
import { type DateTime, get, path, put, query } from '../request/operation';
import { privateResource, publicResource } from '../request/resource';
import { limit, locale, offset, requiredLocale } from './values';

const messageId = path<string | number>('message-id');

export class BannersApi extends publicResource({
  getBanners: get('/banners', { locale: requiredLocale }, bannerList),
}) {}

export class MessagesApi extends privateResource({
  getMessage: get('/messages/{message-id}', { messageId, locale }),
  getMessageCount: get('/messages/count', {}, notificationCounts),
  getMessageList: get(
    '/messages',
    {
      offset,
      limit,
      from: query<DateTime>('from'),
      to: query<DateTime>('to'),
      direct: query<boolean>('direct'),
      read: query<boolean>('read'),
      locale,
    },
    offsetPage(notificationMessage),
  ),
  markAsRead: put('/messages/{message-id}', { messageId }),
  readAllMessages: put('/messages', {}),
}) {}

/** @kept Not used by this app, but by other apps that share this code and request the address `/pages`. */
export class PagesApi extends publicResource(
  {
    getPages: get('/pages', {}),
  },
  { isShared: false },
) {}
