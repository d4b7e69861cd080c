import type { FormModel } from '@/ui/controls/form';
import { useTokenSubTheme } from '@/ui/theme';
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
  /** Shows what is stored, and lets nothing be changed. */
  isStored: boolean;
}

/** A field that shows the stored value in place of its name. */
export const useStoredLook = (isStored: boolean) => {
  const { Secondary } = useTokenSubTheme().Content;
  return isStored ? { editable: false, placeholderTextColor: Secondary } : {};
};
