import { useAppSelector } from '@/core/store';
import { ClientVerificationStatusEnum } from '@/core/wire';
import type { FormModel } from '@/ui/controls/form';
import { useTokenSubTheme } from '@/ui/theme';
import { selectAccountUser } from '../provider/selectors';
import type { VerificationStepOne, VerificationStepTwo } from '../provider/state';

export type VerificationValues = VerificationStepOne & VerificationStepTwo;
export type VerificationForm = FormModel<keyof VerificationValues>;

export const defaultVerificationValues: VerificationValues = {
  email: '',
  secondName: '',
  firstName: '',
  middleName: '',
  iddata: '',
  controlAnswer: '',
  controlQuestionId: '',
};

export interface VerificationFieldsProps {
  form: VerificationForm;
  /** Shows what is stored, and nothing can be changed any more. */
  isVerified: boolean;
}

export const useIsVerified = () =>
  useAppSelector(
    (state) => selectAccountUser(state)?.verification_status === ClientVerificationStatusEnum.Verified,
  );

/** A field that shows the stored value in place of its name. */
export const useStoredLook = (isVerified: boolean) => {
  const { Secondary } = useTokenSubTheme().Content;
  return isVerified ? { editable: false, placeholderTextColor: Secondary } : {};
};
