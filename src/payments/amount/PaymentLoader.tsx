import { observer } from 'mobx-react-lite';
import { FullScreenLoader } from '@/ui/loaders';
import { useTokenSubTheme } from '@/ui/theme';

/** In place of a form, on its own ground: another would flash between the form and the payment page. */
export const PaymentLoader = observer(() => (
  <FullScreenLoader style={{ backgroundColor: useTokenSubTheme().Surface.BgSecondary }} />
));
