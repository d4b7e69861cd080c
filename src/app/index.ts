import { RENEWAL_LOCK } from '@/account/session/auth-service';
import { coreConfig } from '@/api/http';
import { eventMonitoring } from '@/core/monitoring';
import { registerRoot } from '@/platform/root';
import { reserveTabLock } from '@/platform/tab-lock';
import { bootstrapper } from './bootstrapper';

// Reserve the lock for renewing the access token first, because the token must be renewed before any other request.
reserveTabLock(RENEWAL_LOCK);
// Set the configuration before any other code reads it, because `init` fails after that.
coreConfig.init();
eventMonitoring.init();
registerRoot('KorvalinAppNewArch', bootstrapper());
