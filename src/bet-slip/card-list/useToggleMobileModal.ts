import { useAppDispatch } from '@/core/store';
import { basketProviderActions } from '../state/slice';
import type { EMobileModalType } from '../vocabulary/bet-types';

/**
 * @kept Not used by this app, but by web apps that share this code, which open the parts of the slip as modals. Returns
 * a press handler.
 */
export const useToggleMobileModal = () => {
  const dispatch = useAppDispatch();
  return (modalType: EMobileModalType) => () => {
    dispatch(basketProviderActions.toggleMobileModal({ modalType }));
  };
};
