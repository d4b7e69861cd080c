import { RENEWAL_LOCK } from '@/account/session/auth-service';
import { coreConfig } from '@/api/http';
import { eventMonitoring } from '@/core/monitoring';
import { registerRoot } from '@/platform/root';
import { reserveTabLock } from '@/platform/tab-lock';
import { bootstrapper } from './bootstrapper';

// Request the lock for renewing the access token now. Browsers need a moment to grant it, and bets and payments have to
// wait for the new token.
reserveTabLock(RENEWAL_LOCK);
// Set the configuration before any other code reads it. Afterwards, `init` would fail.
coreConfig.init();
eventMonitoring.init();
registerRoot('KorvalinAppNewArch', bootstrapper());
