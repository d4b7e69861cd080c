import { Sample } from '../Sample';

/** Empty, because the stake field needs an outcome in the bet slip. The previews of bet slip cards show the field. */
export const BasketInputPreview = () => <Sample />;
