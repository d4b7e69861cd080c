import type { favourites as english } from '../en/favourites';
import type { Texts } from '../texts';

export const favourites: Texts<typeof english> = {
  'to favorites': 'В избранное',
  favorite: 'Избранное',
  favorites: 'Избранное',
  'clear favorite': 'Очистить избранное',
  'event added to favorites': 'Событие добавлено в избранное',
  'event removed from favorites': 'Событие удалено из избранного',
  'log in or sign up to favorite an event':
    'Войдите или зарегистрируйтесь, чтобы добавить событие в избранное',
  'display favorite events': 'Здесь будут отображаться ваши избранные события',
  'display favorite markets': 'Здесь будут отображаться ваши избранные исходы',
};
