import { subscribeToSSE } from '@/api/streams';
import { CoreConfiguration } from '@/core/config';

export const openStream = (address: string) =>
  subscribeToSSE(
    CoreConfiguration.getInstance().sseBuilder.createInstance(address, { withCredentials: true }),
  );
