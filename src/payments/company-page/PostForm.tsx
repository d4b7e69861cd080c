import { useState } from 'react';
import type { PaymentParameter } from '@/api/models/payments';
import { textOf } from '../payment-parameters';
import { PaymentWebPage } from './PaymentWebPage';

interface PostFormProps {
  url: string;
  params?: readonly Pick<PaymentParameter, 'name' | 'value'>[] | null;
}

/** Posts a payment to the company that takes it, and shows what it answers. */
const PostForm = ({ url, params }: PostFormProps) => {
  // Made once: another one would be another payment.
  const [source] = useState(
    () =>
      params && {
        action: url,
        fields: params.map(({ name, value }) => ({ name: textOf(name), value: textOf(value) })),
      },
  );
  return url ? <PaymentWebPage source={source ?? undefined} /> : null;
};
export default PostForm;
