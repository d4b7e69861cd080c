import { container, createToken } from '@/core/ioc';

/** A single bet placed by holding an odd, without the slip. */
interface QuickBetSettings {
  isQuickBetEnable: boolean;
  /** In units of the currency; unset, the smallest stake is placed. */
  quickBetAmount?: number;
}

const IQuickBetServiceTid = createToken<QuickBetSettings>('IQuickBetService');

const OFF: QuickBetSettings = { isQuickBetEnable: false };

/** The user's settings, which belong to the bet slip above. Its reader is an `observer`. */
export const getQuickBetSettings = () =>
  container.isBound(IQuickBetServiceTid) ? container.get(IQuickBetServiceTid) : OFF;
