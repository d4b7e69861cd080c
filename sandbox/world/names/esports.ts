import type { Names } from '../types';
import { cities, type Region } from './cities';

const esportsNames = [
  ...['Amber Foxes', 'Frost Lynx', 'Paper Tigers', 'Quiet Storm', 'Velvet Hawks', 'Copper Wolves'],
  ...['Lunar Otters', 'Iron Sparrows', 'Neon Badgers', 'Solar Moths', 'Dusty Bisons', 'Polar Ravens'],
  ...['Crimson Yaks', 'Mint Cobras', 'Bronze Owls', 'Wild Pixels', 'Cloud Runners', 'Stone Gulls'],
  ...['Rapid Snails', 'Hollow Kites'],
];

export function esportsTeams(suffix = ''): Names[] {
  return esportsNames.map((name) => ({ ru: name + suffix, en: name + suffix }));
}

const handles = [
  ...['Kometa', 'Pixel', 'Vortex', 'Bandit', 'Tundra', 'Mango', 'Raptor', 'Cipher', 'Zephyr', 'Turbo'],
  ...['Nimbus', 'Orbit', 'Falcon', 'Quartz', 'Jolt', 'Viking', 'Echo', 'Saffron', 'Drift', 'Lemon'],
];

/**
 * Returns the teams of a football video game. Each name consists of a city and the nickname of the person who plays,
 * such as "Madrid (Pixel)".
 */
export function steeredTeams(region: Region): Names[] {
  return cities[region].map(({ ru, en }, index) => ({
    ru: `${ru} (${handles[index % handles.length]})`,
    en: `${en} (${handles[index % handles.length]})`,
  }));
}
