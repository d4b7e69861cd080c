import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useInject } from '@/core/ioc';
import { INetworkServiceTid } from '@/core/services/network-service';

/**
 * Runs whenever the screen comes into sight, and when the connection is back while it is. For observers; the function
 * stays the same.
 */
export const useInSight = (run: () => void) => {
  const isOffline = useInject(INetworkServiceTid).isConnected === false;
  useFocusEffect(
    useCallback(() => {
      if (!isOffline) run();
    }, [run, isOffline]),
  );
};
