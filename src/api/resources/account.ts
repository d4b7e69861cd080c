import type {
  Account,
  CaptchaProvider,
  Client,
  ClientPasswordUpdate,
  ClientSettings,
  ClientSettingsUpdate,
  ClientUpdate,
  ControlQuestion,
  NewVerification,
  Verification,
} from '../models/account';
import type { ItemList, OffsetPage } from '../models/lists';
import { answer, body, type DateTime, del, get, patch, path, post, put, query } from '../request/operation';
import { resource } from '../request/resource';
import { limit, locale, offset } from './values';

const accountId = path<string>('account-id');

export class AccountsApi extends resource({
  createAccount: post('/accounts', { newAccount: body<object>() }),
  deleteAccount: del('/accounts/{account-id}', { accountId }),
  getAccountUpdates: get('/accounts/{account-id}/updates', { accountId }),
  getAccounts: get('/accounts', {
    createdFrom: query<DateTime>('created-from'),
    createdTo: query<DateTime>('created-to'),
    offset,
    limit,
  }),
  getAppliedPromotions: get(
    '/accounts/{account-id}/promotions',
    { accountId, offset, limit },
    answer<OffsetPage<unknown>>(),
  ),
  getDefaultAccount: get('/accounts/default', {}, answer<Account>()),
}) {}

export class CaptchaProvidersApi extends resource({
  getCaptchaProviders: get('/captcha/providers', {}, answer<ItemList<CaptchaProvider>>()),
}) {}

export class ControlQuestionsApi extends resource({
  getControlQuestions: get('/control-questions', { locale }, answer<ItemList<ControlQuestion>>()),
}) {}

export class CountriesApi extends resource({
  getCountries: get('/countries', { locale }),
}) {}

export class ProfilesApi extends resource({
  deleteCurrentClient: del('/profiles/current', {}),
  getCurrentClient: get('/profiles/current', { locale }, answer<Client>()),
  getCurrentClientSettings: get('/profiles/current/settings', {}, answer<ClientSettings>()),
  updateCurrentClient: patch(
    '/profiles/current',
    { locale, clientUpdate: body<ClientUpdate>() },
    answer<Client>(),
  ),
  updateCurrentClientPassword: put('/profiles/current/password', {
    clientPasswordUpdate: body<ClientPasswordUpdate>(),
  }),
  updateCurrentClientSettings: patch(
    '/profiles/current/settings',
    { clientSettingsUpdate: body<ClientSettingsUpdate>() },
    answer<ClientSettings>(),
  ),
}) {}

export class VerificationsApi extends resource({
  createVerificationRequest: post(
    '/verifications',
    { newVerification: body<NewVerification>() },
    answer<Verification>(),
  ),
}) {}
