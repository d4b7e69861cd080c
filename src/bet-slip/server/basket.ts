import { ApiManager, BasketsApi } from '@/api';
import type { OutcomeIdentifier } from '@/api/models/basket';
import { withdrawable } from '@/core/store/withdrawable';

const getApi = () => ApiManager.getApi(BasketsApi);

/** A slip without an account fails before anything is sent. */
interface OfAccount {
  accountId: string | undefined;
}

export const getBasket = (request: OfAccount & { locale: string }) =>
  withdrawable((signal) => getApi().getBasket(request, { signal }));

type Options = { signal: AbortSignal };

/** Puts an outcome into the basket, and answers with the whole of it. */
export const updateBasketOutcomes = (
  request: OfAccount & { locale: string; outcomeIdentifier: OutcomeIdentifier },
  options: Options,
) => getApi().updateBasketOutcomes(request, options);

export const deleteBasketOutcome = (request: OfAccount & { outcomeId: string }, options: Options) =>
  getApi().deleteBasketOutcome(request, options);

export const deleteBasket = (request: OfAccount, options: Options) => getApi().deleteBasket(request, options);
