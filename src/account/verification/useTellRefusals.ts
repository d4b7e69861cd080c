import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { type ErrorPayload, isInputRefused } from '@/api/errors';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import type { RootState } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import {
  selectAuthenticationDataStepOne,
  selectAuthenticationDataStepTwo,
  selectCurrentError,
} from '../provider/selectors';
import { findRefusedField } from './refused-field';
import type { VerificationForm } from './verification-form';

const BOTTOM_FIELDS: readonly string[] = ['controlQuestionId', 'controlAnswer'];

/**
 * Marks the field that the server refuses, or leads to support if it names none. Each new refusal does, also one that
 * comes while another screen covers the form and keeps it from being drawn.
 */
export const useTellRefusals = (form: VerificationForm, showFields: () => void) => {
  const { navigate } = useInject(INavigationServiceTid);
  const { get } = useInject(ILocalizationServiceTid);
  const store = useStore<RootState>();

  const tell = useEffectEvent((error: ErrorPayload) => {
    const field = findRefusedField(error);
    if (!field) {
      navigate(CommonScreenName.VerificationConfirmation);
      return;
    }
    const state = store.getState();
    const sent = { ...selectAuthenticationDataStepOne(state), ...selectAuthenticationDataStepTwo(state) };
    // The user may have changed it meanwhile.
    if (form.values[field] !== sent[field]) return;
    form.refuse(field, error.detail || error.title || get('invalid data format'));
    // The secret question stands beside the button that the user has just pressed.
    if (!BOTTOM_FIELDS.includes(field)) showFields();
  });

  useEffect(() => {
    let last: unknown = null;
    const look = () => {
      const error = selectCurrentError(store.getState());
      if (error && error !== last && isInputRefused(error)) tell(error);
      last = error;
    };
    look();
    return store.subscribe(look);
  }, [store, tell]);
};
