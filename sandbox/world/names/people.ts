import type { Names } from '../types';

const surnames = `
  Варден Торвик Лемарк Сальвен Орлинт Мардан Белтор Юнвальд Рейнок Асгрен Дорвен Фалькен Истмар Карлет
  Линдбор Норвик Пелтран Равенс Селтон Талберн Увальд Ферлин Хольмар Цельнер Чарден Шельвик Эрвант Якомар
  Абрент Бравик Велтан Гарнольт Деларт Зелмар Ивернот Кальтен Лорвет Мельдор Нирвен Орсет Паверн Римальд
  Стернок Тибран Ульмарт Фордан Хелвик Арсант Бернок Вильтар Гестрен Дальвин Енсвик Замбор Ирвальд Крестон
  Лаверин Морвент Нольтек Ормунд Прейвик Росвен Сорвальд Тамрен`
  .trim()
  .split(/\s+/);

const initials = [...'АБВДИКЛМНРСТ'];

const latin: Record<string, string> = {
  ...{ а: 'a', б: 'b', в: 'v', г: 'g', д: 'd', е: 'e', з: 'z', и: 'i', й: 'y', к: 'k', л: 'l', м: 'm' },
  ...{ н: 'n', о: 'o', п: 'p', р: 'r', с: 's', т: 't', у: 'u', ф: 'f', х: 'h', ц: 'ts', ч: 'ch' },
  ...{ ш: 'sh', ь: '', э: 'e', ю: 'yu', я: 'ya' },
};

function inLatin(text: string): string {
  const letters = Array.from(text.toLowerCase(), (letter) => latin[letter] ?? letter).join('');
  return letters.charAt(0).toUpperCase() + letters.slice(1);
}

/**
 * Returns `count` invented players. Each tournament or team passes its own number as `group`, so that its players are
 * different.
 */
export function people(group: number, count: number): Names[] {
  return Array.from({ length: count }, (_, index) => {
    const surname = surnames[(group * 23 + index) % surnames.length] ?? '';
    const initial = initials[(group * 5 + index * 7) % initials.length] ?? '';
    return { ru: `${surname} ${initial}.`, en: `${inLatin(surname)} ${inLatin(initial)}.` };
  });
}
