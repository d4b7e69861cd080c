import type { favourites as english } from '../en/favourites';
import type { Texts } from '../texts';

export const favourites: Texts<typeof english> = {
  'to favorites': 'Таңдаулыларға',
  favorite: 'Таңдаулы',
  favorites: 'Таңдаулылар',
  'clear favorite': 'Таңдаулыларды тазалау',
  'event added to favorites': 'Оқиға таңдаулыларға қосылды',
  'event removed from favorites': 'Оқиға таңдаулылардан жойылды',
  'log in or sign up to favorite an event': 'Оқиғаны таңдаулыларға қосу үшін кіріңіз немесе тіркеліңіз',
  'display favorite events': 'Таңдаулы оқиғаларыңыз осы жерде көрсетіледі',
  'display favorite markets': 'Таңдаулы нәтижелеріңіз осы жерде көрсетіледі',
};
