import { deferredIcon } from '../deferred-icon';

export const IconCasinoBoard = deferredIcon(24, 24, (icons) => icons.casino.IconCasinoBoard);
export const IconCasinoCards = deferredIcon(20, 20, (icons) => icons.casino.IconCasinoCards);
export const IconCasinoFast = deferredIcon(24, 24, (icons) => icons.casino.IconCasinoFast);
export const IconCasinoLive = deferredIcon(24, 24, (icons) => icons.casino.IconCasinoLive);
export const IconCasinoLogo = deferredIcon(40, 40, (icons) => icons.casino.IconCasinoLogo);
export const IconCasinoLogoDark = deferredIcon(40, 40, (icons) => icons.casino.IconCasinoLogoDark);
export const IconCasinoLottery = deferredIcon(24, 24, (icons) => icons.casino.IconCasinoLottery);
export const IconCasinoSlots = deferredIcon(24, 24, (icons) => icons.casino.IconCasinoSlots);
export const IconCasinoVSport = deferredIcon(24, 24, (icons) => icons.casino.IconCasinoVSport);
export const IconChain = deferredIcon(24, 24, (icons) => icons.casino.IconChain);
