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
    Монтевидео/Montevideo, Сальвадор/Salvador, Ресифи/Recife, Майами/Miami, Панама/Panama`),
  andes: pairs(`
    Кордова/Cordoba, Мендоса/Mendoza, Росарио/Rosario, Сальта/Salta, Асунсьон/Asuncion
    Ла-Пас/La Paz, Сукре/Sucre, Куско/Cusco, Арекипа/Arequipa, Трухильо/Trujillo
    Кали/Cali, Медельин/Medellin, Куэнка/Cuenca, Каракас/Caracas, Манаус/Manaus
    Форталеза/Fortaleza, Куритиба/Curitiba, Натал/Natal, Белен/Belem, Бразилиа/Brasilia`),
  canyon: pairs(`
    Ванкувер/Vancouver, Виктория/Victoria, Портленд/Portland, Юджин/Eugene, Спокан/Spokane
    Такома/Tacoma, Сакраменто/Sacramento, Сан-Хосе/San Jose, Фресно/Fresno, Сан-Диего/San Diego
    Тихуана/Tijuana, Мехикали/Mexicali, Финикс/Phoenix, Тусон/Tucson, Рино/Reno
    Лас-Вегас/Las Vegas, Бойсе/Boise, Калгари/Calgary, Эдмонтон/Edmonton, Хелена/Helena`),
  islands: pairs(`
    Сидней/Sydney, Мельбурн/Melbourne, Брисбен/Brisbane, Канберра/Canberra, Хобарт/Hobart
    Кэрнс/Cairns, Голд-Кост/Gold Coast, Окленд/Auckland, Веллингтон/Wellington, Нейпир/Napier
    Крайстчерч/Christchurch, Данидин/Dunedin, Гамильтон/Hamilton, Нельсон/Nelson, Тауранга/Tauranga
    Сува/Suva, Нумеа/Noumea, Апиа/Apia, Порт-Вила/Port Vila, Хониара/Honiara`),
};

export type Region = keyof typeof cities;

/** The hours by which the local time of each region is ahead of UTC. */
export const timeZones: Record<Region, number> = {
  canyon: -7,
  ocean: -5,
  andes: -3,
  west: 1,
  north: 2,
  south: 2,
  centre: 2,
  steppe: 5,
  east: 8,
  islands: 11,
};

export const women: Names = { ru: ' (ж)', en: ' (W)' };
export const under19: Names = { ru: ' U19', en: ' U19' };
export const under21: Names = { ru: ' U21', en: ' U21' };
export const reserves: Names = { ru: '-2', en: ' II' };
export const storm: Names = { ru: ' Шторм', en: ' Storm' };
export const beacon: Names = { ru: ' Маяк', en: ' Beacon' };
export const comet: Names = { ru: ' Комета', en: ' Comet' };
export const falcon: Names = { ru: ' Сокол', en: ' Falcon' };
export const spark: Names = { ru: ' Искра', en: ' Spark' };
export const wave: Names = { ru: ' Волна', en: ' Wave' };

/** Returns the teams of a region's cities, such as "Oslo U21". */
export const teams = (region: Region, suffix: Names = { ru: '', en: '' }): Names[] =>
  cities[region].map(({ ru, en }) => ({ ru: ru + suffix.ru, en: en + suffix.en }));
