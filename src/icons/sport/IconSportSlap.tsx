/*
 * Builds the slap icon by passing the hand drawing through inset.
 */
import { IconSlappingHand } from './IconSlappingHand';
import { inset } from './inset';

export const IconSportSlap = inset(IconSlappingHand);
