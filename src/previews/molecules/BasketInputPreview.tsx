import { Sample } from '../Sample';

/** Its place. The field itself needs an outcome of the slip, and is seen in the coupon cards. */
export const BasketInputPreview = () => <Sample />;
