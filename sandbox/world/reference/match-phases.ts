import { nameIn, words } from '../names/names';
import { Phase, TimedPhase, unitPhases } from '../play/phases';
import type { Locale, NamedRecord, Names } from '../types';

const numbered = (ids: readonly number[], ru: string, en: string, kz: string, uz: string, cn: string) =>
  ids.map((id, index): [number, Names] => {
    const number = index + 1;
    return [
      id,
      words(`${en} ${number}`, `${number}-${ru}`, `${number}-${kz}`, `${number}-${uz}`, `第${number}${cn}`),
    ];
  });

const phases: [id: number, name: Names][] = [
  ...numbered(TimedPhase.halves, 'й тайм', 'Half', 'тайм', 'taym', '半场'),
  [Phase.halfTime, words('Half-time', 'Перерыв', 'Үзіліс', 'Tanaffus', '中场休息')],
  ...numbered(TimedPhase.quarters, 'я четверть', 'Quarter', 'ширек', 'chorak', '节'),
  ...numbered(TimedPhase.periods, 'й период', 'Period', 'кезең', 'davr', '局'),
  ...numbered(unitPhases.set, 'й сет', 'Set', 'сет', 'set', '盘'),
  ...numbered(unitPhases.map, 'я карта', 'Map', 'карта', 'xarita', '图'),
  [Phase.break, words('Break', 'Перерыв', 'Үзіліс', 'Tanaffus', '休息')],
  [Phase.overtime, words('Overtime', 'Овертайм', 'Овертайм', 'Overtaym', '加时赛')],
  [Phase.ended, words('Ended', 'Завершён', 'Аяқталды', 'Tugadi', '已结束')],
  [Phase.shootOut, words('Shoot-out', 'Буллиты', 'Буллиттер', 'Bullitlar', '点球大战')],
];

export const matchPhases = (locale: Locale): NamedRecord[] =>
  phases.map(([id, name]) => ({ id, name: nameIn(locale, name) }));
