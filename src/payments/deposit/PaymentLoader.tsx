import { observer } from 'mobx-react-lite';
import { FullScreenLoader } from '@/ui/loaders';
import { useTokenSubTheme } from '@/ui/theme';

/**
 * Shows a loader instead of a deposit form while the app creates the payment or opens the payment company's page. The
 * loader has the same background colour as the form, so that the screen doesn't flash.
 */
export const PaymentLoader = observer(() => (
  <FullScreenLoader style={{ backgroundColor: useTokenSubTheme().Surface.BgSecondary }} />
));
