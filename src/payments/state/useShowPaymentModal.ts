import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/store';
import { urlParams } from '@/core/utils/addresses';
import { enumIncludes } from '@/core/utils/values';
import { usePageQuery } from '@/platform/page-address';
import { selectPaymentModalType } from './selectors';
import { useTogglePaymentModal } from './useTogglePaymentModal';
import { EPaymentModalTypes, PAYMENT_QUERY_PARAM } from './vocabulary';

/**
 * @kept For a screen to whose own address payment pages return: tells how the deposit ended, and once that is seen,
 * forgets it.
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
