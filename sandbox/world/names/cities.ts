import type { Names } from '../types';

const pairs = (text: string): Names[] =>
  text
    .trim()
    .split(/\s*[,\n]\s*/)
    .map((pair) => {
      const [ru = '', en = ''] = pair.split('/');
      return { ru, en };
    });

/**
 * Twenty cities for each region. A league has one team from each city, which is enough for all matches that it plays at
 * the same time.
 */
export const cities = {
  steppe: pairs(`
    Алматы/Almaty, Астана/Astana, Шымкент/Shymkent, Караганда/Karaganda, Актобе/Aktobe
    Тараз/Taraz, Павлодар/Pavlodar, Костанай/Kostanay, Атырау/Atyrau, Актау/Aktau
    Кызылорда/Kyzylorda, Семей/Semey, Ташкент/Tashkent, Самарканд/Samarkand, Бухара/Bukhara
    Фергана/Fergana, Бишкек/Bishkek, Ош/Osh, Душанбе/Dushanbe, Худжанд/Khujand`),
  north: pairs(`
    Осло/Oslo, Берген/Bergen, Тронхейм/Trondheim, Тромсё/Tromso, Стокгольм/Stockholm
    Гётеборг/Gothenburg, Мальмё/Malmo, Умео/Umea, Хельсинки/Helsinki, Турку/Turku
    Тампере/Tampere, Оулу/Oulu, Копенгаген/Copenhagen, Орхус/Aarhus, Рейкьявик/Reykjavik
    Таллин/Tallinn, Тарту/Tartu, Рига/Riga, Вильнюс/Vilnius, Каунас/Kaunas`),
  west: pairs(`
    Лондон/London, Бристоль/Bristol, Йорк/York, Лидс/Leeds, Дублин/Dublin
    Корк/Cork, Глазго/Glasgow, Кардифф/Cardiff, Париж/Paris, Лион/Lyon
    Бордо/Bordeaux, Нант/Nantes, Брюссель/Brussels, Гент/Ghent, Антверпен/Antwerp
    Амстердам/Amsterdam, Утрехт/Utrecht, Роттердам/Rotterdam, Люксембург/Luxembourg, Лилль/Lille`),
  south: pairs(`
    Мадрид/Madrid, Севилья/Seville, Валенсия/Valencia, Гранада/Granada, Лиссабон/Lisbon
    Порту/Porto, Рим/Rome, Неаполь/Naples, Генуя/Genoa, Палермо/Palermo
    Афины/Athens, Салоники/Thessaloniki, Сплит/Split, Загреб/Zagreb, Любляна/Ljubljana
    Белград/Belgrade, Измир/Izmir, Анталья/Antalya, Никосия/Nicosia, Валлетта/Valletta`),
  centre: pairs(`
    Берлин/Berlin, Гамбург/Hamburg, Дрезден/Dresden, Лейпциг/Leipzig, Вена/Vienna
    Грац/Graz, Линц/Linz, Цюрих/Zurich, Женева/Geneva, Базель/Basel
    Прага/Prague, Брно/Brno, Краков/Krakow, Гданьск/Gdansk, Варшава/Warsaw
    Братислава/Bratislava, Будапешт/Budapest, Дебрецен/Debrecen, Бухарест/Bucharest, София/Sofia`),
  east: pairs(`
    Токио/Tokyo, Осака/Osaka, Киото/Kyoto, Саппоро/Sapporo, Сеул/Seoul
    Пусан/Busan, Тэгу/Daegu, Пекин/Beijing, Шанхай/Shanghai, Далянь/Dalian
    Гонконг/Hong Kong, Тайбэй/Taipei, Ханой/Hanoi, Хюэ/Hue, Бангкок/Bangkok
    Манила/Manila, Джакарта/Jakarta, Сингапур/Singapore, Улан-Батор/Ulaanbaatar, Дели/Delhi`),
  ocean: pairs(`
    Бостон/Boston, Чикаго/Chicago, Денвер/Denver, Сиэтл/Seattle, Остин/Austin
    Торонто/Toronto, Монреаль/Montreal, Оттава/Ottawa, Квебек/Quebec, Мехико/Mexico City
    Гавана/Havana, Лима/Lima, Кито/Quito, Богота/Bogota, Сантьяго/Santiago
    Монтевидео/Montevideo, Сальвадор/Salvador, Ресифи/Recife, Сидней/Sydney, Окленд/Auckland`),
};

export type Region = keyof typeof cities;

export const women: Names = { ru: ' (ж)', en: ' (W)' };
export const under21: Names = { ru: ' U21', en: ' U21' };
export const reserves: Names = { ru: '-2', en: ' II' };
export const storm: Names = { ru: ' Шторм', en: ' Storm' };

/** Returns the teams of a region's cities, such as "Oslo U21". */
export const teams = (region: Region, suffix: Names = { ru: '', en: '' }): Names[] =>
  cities[region].map(({ ru, en }) => ({ ru: ru + suffix.ru, en: en + suffix.en }));
