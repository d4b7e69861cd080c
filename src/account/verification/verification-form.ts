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
  /** True if the fields show the personal data that the server has stored. The user can't change them then. */
  isStored: boolean;
}

/**
 * Returns properties for a text field, such as the user's first name. If the server has already stored the name, the
 * user can't edit the field, and the placeholder shows the stored name.
 */
export const useStoredLook = (isStored: boolean) => {
  const { Secondary } = useTokenSubTheme().Content;
  return isStored ? { editable: false, placeholderTextColor: Secondary } : {};
};
