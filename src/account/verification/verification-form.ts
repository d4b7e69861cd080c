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
  /** True if the fields show the stored data and can't be changed. */
  isStored: boolean;
}

/** Returns the properties of a read-only field, whose placeholder is the stored value. */
export const useStoredLook = (isStored: boolean) => {
  const { Secondary } = useTokenSubTheme().Content;
  return isStored ? { editable: false, placeholderTextColor: Secondary } : {};
};
