import { coreConfig } from '@/api/http';
import { eventMonitoring } from '@/core/monitoring';
import { registerRoot } from '@/platform/root';
import { bootstrapper } from './bootstrapper';

// The client first: whoever asks for its configuration earlier gets an empty one, and this fails.
coreConfig.init();
eventMonitoring.init();
registerRoot('KorvalinAppNewArch', bootstrapper());
