import type { Fixture } from '../calendar/calendar';
import { words } from '../names/names';
import { chance } from '../random';
import type { Names } from '../types';

const remarks: Record<number, readonly Names[]> = {
  100: [
    words('Neutral ground', 'Нейтральное поле', 'Бейтарап алаң', 'Neytral maydon', '中立场地'),
    words('Heavy rain', 'Сильный дождь', 'Қатты жаңбыр', 'Kuchli yomg‘ir', '大雨'),
    words('No spectators', 'Без зрителей', 'Көрермендерсіз', 'Tomoshabinlarsiz', '无观众'),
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
    words('Clay court', 'Грунт', 'Топырақ', 'Grunt', '红土'),
    words('Indoors', 'В помещении', 'Жабық корт', 'Yopiq kort', '室内'),
  ],
};

/** Returns up to two remarks on a match, such as "Heavy rain". */
export function commentsOf({ id, division, top }: Fixture): Names[] {
  const known = remarks[division.sportId] ?? [];
  const first = Math.floor(chance(id, 7) * known.length);
  const count = top ? 2 : Math.floor(chance(id, 8) * 2);
  return [...known, ...known].slice(first, first + Math.min(count, known.length));
}
