import { following } from '../following';

export const IconCasinoBoard = following(24, 24, (rest) => rest.casino.IconCasinoBoard);
export const IconCasinoCards = following(20, 20, (rest) => rest.casino.IconCasinoCards);
export const IconCasinoFast = following(24, 24, (rest) => rest.casino.IconCasinoFast);
export const IconCasinoLive = following(24, 24, (rest) => rest.casino.IconCasinoLive);
export const IconCasinoLogo = following(40, 40, (rest) => rest.casino.IconCasinoLogo);
export const IconCasinoLogoDark = following(40, 40, (rest) => rest.casino.IconCasinoLogoDark);
export const IconCasinoLottery = following(24, 24, (rest) => rest.casino.IconCasinoLottery);
export const IconCasinoSlots = following(24, 24, (rest) => rest.casino.IconCasinoSlots);
export const IconCasinoVSport = following(24, 24, (rest) => rest.casino.IconCasinoVSport);
export const IconChain = following(24, 24, (rest) => rest.casino.IconChain);
