import { following } from '../following';

export const IconBankMethods = following(24, 24, (rest) => rest.payment.IconBankMethods);
export const IconBitcoin = following(24, 24, (rest) => rest.payment.IconBitcoin);
export const IconBitcoinNoFill = following(20, 20, (rest) => rest.payment.IconBitcoinNoFill);
export const IconCard = following(24, 24, (rest) => rest.payment.IconCard);
export const IconCashTerminal = following(24, 24, (rest) => rest.payment.IconCashTerminal);
export const IconCrypto = following(24, 24, (rest) => rest.payment.IconCrypto);
export const IconDogecoin = following(24, 24, (rest) => rest.payment.IconDogecoin);
export const IconElectronicCard = following(24, 24, (rest) => rest.payment.IconElectronicCard);
export const IconEthereum = following(24, 24, (rest) => rest.payment.IconEthereum);
export const IconKwitum = following(24, 24, (rest) => rest.payment.IconKwitum);
export const IconLitecoin = following(24, 24, (rest) => rest.payment.IconLitecoin);
export const IconMobileCoin = following(24, 24, (rest) => rest.payment.IconMobileCoin);
export const IconSmartphone = following(24, 24, (rest) => rest.payment.IconSmartphone);
export const IconUSDTErc20 = following(24, 24, (rest) => rest.payment.IconUSDTErc20);
export const IconUSDTTrc20 = following(24, 24, (rest) => rest.payment.IconUSDTTrc20);
export const IconWallet = following(12, 12, (rest) => rest.payment.IconWallet);
