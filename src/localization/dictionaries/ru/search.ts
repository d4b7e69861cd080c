import type { search as english } from '../en/search';
import type { Texts } from '../texts';

export const search: Texts<typeof english> = {
  'search by outcomes': 'Поиск по исходам',
  search: 'Поиск',
  'mainPage search placeholder': 'Чемпионат, событие или команда',
  'no results': 'Нет результатов',
  'change filtering': 'Ничего не найдено,<br/> измените фильтр',
  '3 or more letters': '3 буквы или больше',
  'recent requests': 'Недавние запросы',
  'not given any results': 'не дал результатов',
  'enter the name of': 'Введите в поле название чемпионата,<br/> события или команды',
  'nothing found': 'Ничего не найдено',
  'try selecting other filters': 'Попробуйте выбрать другие фильтры',
  'reset filter': 'Сбросить фильтр',
  'try other keywords': 'Попробуйте другие<br/> ключевые слова',
  'search events and tournaments': 'Поиск событий и чемпионатов',
  'search description': 'Поиск событий и чемпионатов по названию команды, чемпионата или имени игрока',
  'search history': 'История поиска',
  'search is empty': 'Поиск не дал результатов',
  'search is empty description1': 'Проверьте, нет ли в запросе ошибок',
  'search is empty description2': 'Попробуйте изменить запрос',
  'clear search': 'Очистить поиск',
  'more symbols for search': 'Введите 3 или более буквы для поиска',
};
