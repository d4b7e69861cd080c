import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/store';
import { urlParams } from '@/core/utils/addresses';
import { enumIncludes } from '@/core/utils/values';
import { usePageQuery } from '@/platform/page-address';
import { selectPaymentModalType } from './selectors';
import { useTogglePaymentModal } from './useTogglePaymentModal';
import { EPaymentModalTypes, PAYMENT_QUERY_PARAM } from './vocabulary';

/**
 * @kept For clients whose payment pages return to a screen's own URL. Reads the result of the deposit from the URL,
 * and removes it there once the user has seen it.
 */
export const useShowPaymentModal = () => {
  const { query, dropQuery } = usePageQuery();
  const setOutcome = useTogglePaymentModal();
  const outcome = useAppSelector(selectPaymentModalType);
  const earlier = useRef(outcome);
  const told = urlParams(query).get(PAYMENT_QUERY_PARAM);

  useEffect(() => {
    setOutcome(enumIncludes(EPaymentModalTypes, told) ? told : null);
  }, [told, setOutcome]);

  useEffect(() => {
    if (earlier.current && !outcome) dropQuery();
    earlier.current = outcome;
  }, [outcome, dropQuery]);
};
