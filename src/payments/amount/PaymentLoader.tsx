import { observer } from 'mobx-react-lite';
import { FullScreenLoader } from '@/ui/loaders';
import { useTokenSubTheme } from '@/ui/theme';

/**
 * Covers the form with a loader. The loader has the background colour of the form, so that no other colour flashes
 * before the payment page opens.
 */
export const PaymentLoader = observer(() => (
  <FullScreenLoader style={{ backgroundColor: useTokenSubTheme().Surface.BgSecondary }} />
));
