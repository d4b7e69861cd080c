import type { Fixture } from '../calendar/calendar';
import { words } from '../names/names';
import { chance } from '../random';
import type { Names } from '../types';

const noSpectators = words('No spectators', 'Без зрителей', 'Көрермендерсіз', 'Tomoshabinlarsiz', '无观众');

/**
 * The possible remarks by sport. A match may have two successive ones, or the last and the first. So keep remarks apart
 * that exclude each other, such as two surfaces.
 */
const remarks: Record<number, readonly Names[]> = {
  100: [
    words('Neutral ground', 'Нейтральное поле', 'Бейтарап алаң', 'Neytral maydon', '中立场地'),
    words('Heavy rain', 'Сильный дождь', 'Қатты жаңбыр', 'Kuchli yomg‘ir', '大雨'),
    noSpectators,
    words(
      'Second leg, first 1:1',
      'Второй матч, первый 1:1',
      'Екінші матч, біріншісі 1:1',
      'Ikkinchi o‘yin, birinchisi 1:1',
      '次回合，首回合1:1',
    ),
  ],
  101: [
    words('Hard court', 'Хард', 'Хард', 'Xard', '硬地'),
    words('Indoors', 'В помещении', 'Жабық корт', 'Yopiq kort', '室内'),
    words('Clay court', 'Грунт', 'Топырақ', 'Grunt', '红土'),
    noSpectators,
  ],
};

/** Returns up to two remarks on a match, such as "Heavy rain". */
export function commentsOf({ id, division, top }: Fixture): Names[] {
  const known = remarks[division.sportId] ?? [];
  const first = Math.floor(chance(id, 7) * known.length);
  const count = top ? 2 : Math.floor(chance(id, 8) * 2);
  return [...known, ...known].slice(first, first + Math.min(count, known.length));
}
