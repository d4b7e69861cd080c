import { ApiManager, BasketsApi } from '@/api';
import type { OutcomeIdentifier } from '@/api/models/basket';
import { cancellable } from '@/core/store/cancellable';

const getApi = () => ApiManager.getApi(BasketsApi);

/**
 * The account whose bet slip is loaded or changed. If the user has logged out, `accountId` is undefined, and the app
 * doesn't send the request.
 */
interface OfAccount {
  accountId: string | undefined;
}

export const getBasket = (request: OfAccount & { locale: string }) =>
  cancellable((signal) => getApi().getBasket(request, { signal }));

type Options = { signal: AbortSignal };

/** Adds an outcome to the bet slip. The response contains all outcomes of the slip. */
export const updateBasketOutcomes = (
  request: OfAccount & { locale: string; outcomeIdentifier: OutcomeIdentifier },
  options: Options,
) => getApi().updateBasketOutcomes(request, options);

export const deleteBasketOutcome = (request: OfAccount & { outcomeId: string }, options: Options) =>
  getApi().deleteBasketOutcome(request, options);

export const deleteBasket = (request: OfAccount, options: Options) => getApi().deleteBasket(request, options);
