import type { favourites as english } from '../en/favourites';
import type { Texts } from '../texts';

export const favourites: Texts<typeof english> = {
  'to favorites': 'Sevimlilarga',
  favorite: 'Sevimli',
  favorites: 'Sevimlilar',
  'clear favorite': 'Sevimlilarni tozalash',
  'event added to favorites': "Voqea sevimlilarga qo'shildi",
  'event removed from favorites': "Voqea sevimlilardan o'chirildi",
  'log in or sign up to favorite an event':
    "Voqeani sevimlilarga qo'shish uchun kiring yoki ro'yxatdan o'ting",
  'display favorite events': "Sevimli voqealaringiz shu yerda ko'rinadi",
  'display favorite markets': "Sevimli natijalaringiz shu yerda ko'rinadi",
};
