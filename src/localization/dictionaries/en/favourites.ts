export const favourites = {
  'to favorites': 'To favorites',
  favorite: 'Favorite',
  favorites: 'Favorites',
  'clear favorite': 'Clear favorites',
  'event added to favorites': 'Event added to favorites',
  'event removed from favorites': 'Event removed from favourites',
  'log in or sign up to favorite an event': 'Log in or register to add event to favourites',
  'display favorite events': 'Your favorite events will be displayed here',
  'display favorite markets': 'Your favorite markets will be displayed here',
} as const;
