import {
  account,
  type ClientPasswordUpdate,
  type ClientSettingsUpdate,
  type ClientUpdate,
  captchaProvider,
  client,
  clientSettings,
  controlQuestion,
  type NewVerification,
  verification,
} from '../models/account';
import { itemList, offsetPage } from '../models/lists';
import { record } from '../records';
import {
  body,
  type DateTime,
  del,
  get,
  patch,
  path,
  post,
  put,
  query,
  urgentGet,
} from '../request/operation';
import { privateResource, publicResource } from '../request/resource';
import { limit, locale, offset } from './values';

/** Without fields, because the app only counts promotions. */
const promotion = record({});

const accountId = path<string>('account-id');

export class AccountsApi extends privateResource({
  createAccount: post('/accounts', { newAccount: body<object>() }),
  deleteAccount: del('/accounts/{account-id}', { accountId }),
  getAccountUpdates: get('/accounts/{account-id}/updates', { accountId }),
  getAccounts: urgentGet('/accounts', {
    createdFrom: query<DateTime>('created-from'),
    createdTo: query<DateTime>('created-to'),
    offset,
    limit,
  }),
  getAppliedPromotions: get(
    '/accounts/{account-id}/promotions',
    { accountId, offset, limit },
    offsetPage(promotion),
  ),
  getDefaultAccount: urgentGet('/accounts/default', {}, account),
}) {}

export class CaptchaProvidersApi extends publicResource({
  getCaptchaProviders: get('/captcha/providers', {}, itemList(captchaProvider)),
}) {}

export class ControlQuestionsApi extends privateResource({
  getControlQuestions: get('/control-questions', { locale }, itemList(controlQuestion)),
}) {}

/** @kept Not used by this app, but by other apps that share this code and ask new users for their country. */
export class CountriesApi extends publicResource(
  {
    getCountries: get('/countries', { locale }),
  },
  { isShared: false },
) {}

export class ProfilesApi extends privateResource({
  deleteCurrentClient: del('/profiles/current', {}),
  getCurrentClient: urgentGet('/profiles/current', { locale }, client),
  getCurrentClientSettings: get('/profiles/current/settings', {}, clientSettings),
  updateCurrentClient: patch('/profiles/current', { locale, clientUpdate: body<ClientUpdate>() }, client),
  updateCurrentClientPassword: put('/profiles/current/password', {
    clientPasswordUpdate: body<ClientPasswordUpdate>(),
  }),
  updateCurrentClientSettings: patch(
    '/profiles/current/settings',
    { clientSettingsUpdate: body<ClientSettingsUpdate>() },
    clientSettings,
  ),
}) {}

export class VerificationsApi extends privateResource({
  createVerificationRequest: post(
    '/verifications',
    { newVerification: body<NewVerification>() },
    verification,
  ),
}) {}
