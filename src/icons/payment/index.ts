/*
 * Public entry for the payment icons, each one a deferredIcon given a width, a height and a
 * selector. The selector picks the drawing from the payment group, the name under which rest.ts
 * exports it.
 */
import { deferredIcon } from '../deferred-icon';

export const IconBankMethods = deferredIcon(24, 24, (icons) => icons.payment.IconBankMethods);
export const IconBitcoin = deferredIcon(24, 24, (icons) => icons.payment.IconBitcoin);
/**
 * This one is 20 by 20, unlike the 24 by 24 IconBitcoin, so swapping the two also changes the box.
 */
export const IconBitcoinNoFill = deferredIcon(20, 20, (icons) => icons.payment.IconBitcoinNoFill);
/**
 * These numbers repeat the size passed to drawing in IconCard, and the two have to agree.
 */
export const IconCard = deferredIcon(24, 24, (icons) => icons.payment.IconCard);
export const IconCashTerminal = deferredIcon(24, 24, (icons) => icons.payment.IconCashTerminal);
export const IconCrypto = deferredIcon(24, 24, (icons) => icons.payment.IconCrypto);
export const IconDogecoin = deferredIcon(24, 24, (icons) => icons.payment.IconDogecoin);
export const IconElectronicCard = deferredIcon(24, 24, (icons) => icons.payment.IconElectronicCard);
export const IconEthereum = deferredIcon(24, 24, (icons) => icons.payment.IconEthereum);
export const IconKwitum = deferredIcon(24, 24, (icons) => icons.payment.IconKwitum);
export const IconLitecoin = deferredIcon(24, 24, (icons) => icons.payment.IconLitecoin);
export const IconMobileCoin = deferredIcon(24, 24, (icons) => icons.payment.IconMobileCoin);
export const IconSmartphone = deferredIcon(24, 24, (icons) => icons.payment.IconSmartphone);
export const IconUSDTErc20 = deferredIcon(24, 24, (icons) => icons.payment.IconUSDTErc20);
export const IconUSDTTrc20 = deferredIcon(24, 24, (icons) => icons.payment.IconUSDTTrc20);
/**
 * The smallest box in this list, 12 by 12.
 */
export const IconWallet = deferredIcon(12, 12, (icons) => icons.payment.IconWallet);
