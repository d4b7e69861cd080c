import { Sample } from '../Sample';

/** Empty, because the stake field needs an outcome in the bet slip. The previews of bet slip cards contain it. */
export const BasketInputPreview = () => <Sample />;
