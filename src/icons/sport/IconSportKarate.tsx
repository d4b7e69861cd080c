/*
 * Builds the karate icon by passing the jacket drawing through inset.
 */
import { IconKarateJacket } from './IconKarateJacket';
import { inset } from './inset';

export const IconSportKarate = inset(IconKarateJacket);
