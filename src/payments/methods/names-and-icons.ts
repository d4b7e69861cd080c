import type { IconName } from '@/ui/icon';

/** The server's ids of payment methods that have their own icon. */
export enum EIconIDProd {
  EXPRESS_VISA_MC = 3922,
  EXPRESS_VISA_MC_WITHDRAWAL = 3931,
  KWITUM = 3941,
  LITECOIN = 3951,
  TETHER_TRC20 = 3955,
  DOGECOIN = 3956,
  USDT_TRC20 = 3963,
  BITCOIN = 3966,
  USDT_ERC20 = 3967,
  ETHEREUM = 3973,
  LITECOIN_WITHDRAWAL = 4006,
  PHONE = 4028,
}

export const PAYMENT_ID_IMG: Partial<Record<number, IconName>> = {
  [EIconIDProd.EXPRESS_VISA_MC]: 'Card',
  [EIconIDProd.EXPRESS_VISA_MC_WITHDRAWAL]: 'Card',
  [EIconIDProd.KWITUM]: 'Kwitum',
  [EIconIDProd.PHONE]: 'Smartphone',
  [EIconIDProd.ETHEREUM]: 'Ethereum',
  [EIconIDProd.DOGECOIN]: 'Dogecoin',
  [EIconIDProd.USDT_TRC20]: 'USDTTrc20',
  [EIconIDProd.TETHER_TRC20]: 'USDTTrc20',
  [EIconIDProd.BITCOIN]: 'Bitcoin',
  [EIconIDProd.USDT_ERC20]: 'USDTErc20',
  [EIconIDProd.LITECOIN]: 'Litecoin',
  [EIconIDProd.LITECOIN_WITHDRAWAL]: 'Litecoin',
};

export const PAYMENT_ID_NAMES: Partial<Record<number, string>> = {
  [EIconIDProd.EXPRESS_VISA_MC]: 'Card',
  [EIconIDProd.EXPRESS_VISA_MC_WITHDRAWAL]: 'Card',
  [EIconIDProd.KWITUM]: 'Kwitum',
  [EIconIDProd.PHONE]: 'Smartphone',
  [EIconIDProd.ETHEREUM]: 'Ethereum',
  [EIconIDProd.DOGECOIN]: 'Dogecoin',
  [EIconIDProd.USDT_TRC20]: 'USDT Trc20',
  [EIconIDProd.TETHER_TRC20]: 'USDT Trc20',
  [EIconIDProd.BITCOIN]: 'Bitcoin',
  [EIconIDProd.USDT_ERC20]: 'USDT Erc20',
  [EIconIDProd.LITECOIN]: 'Litecoin',
  [EIconIDProd.LITECOIN_WITHDRAWAL]: 'Litecoin',
};

export enum EIconGroupIDProd {
  CARD = 1,
  ELECTRONIC_WALLET = 2,
  CRYPTO = 3,
  MOBILE_COMMERCE = 4,
  CASH = 5,
}

export const PAYMENT_GROUP_ID_IMG: Partial<Record<number, IconName>> = {
  [EIconGroupIDProd.CARD]: 'Card',
  [EIconGroupIDProd.ELECTRONIC_WALLET]: 'ElectronicCard',
  [EIconGroupIDProd.CRYPTO]: 'Crypto',
  [EIconGroupIDProd.MOBILE_COMMERCE]: 'Smartphone',
  [EIconGroupIDProd.CASH]: 'CashTerminal',
};

export const getGroupIcon = (groupId: number) =>
  PAYMENT_GROUP_ID_IMG[groupId] ?? PAYMENT_GROUP_ID_IMG[EIconGroupIDProd.CASH];
