import { RENEWAL_LOCK } from '@/account/session/auth-service';
import { coreConfig } from '@/api/http';
import { eventMonitoring } from '@/core/monitoring';
import { registerRoot } from '@/platform/root';
import { reserveTabLock } from '@/platform/tab-lock';
import { bootstrapper } from './bootstrapper';

// The tokens are renewed before anything else is asked for.
reserveTabLock(RENEWAL_LOCK);
// The client first: whoever asks for its configuration earlier gets an empty one, and this fails.
coreConfig.init();
eventMonitoring.init();
registerRoot('KorvalinAppNewArch', bootstrapper());
