/*
 * Builds the pelota icon by passing the basket drawing through inset.
 */
import { IconPelotaBasket } from './IconPelotaBasket';
import { inset } from './inset';

export const IconSportPelota = inset(IconPelotaBasket);
