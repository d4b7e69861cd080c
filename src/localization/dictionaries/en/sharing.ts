export const sharing = {
  'share event': 'Share event',
  'share match and odds': 'Share match and odds',
  'send picture': 'Send as an image',
  'share link': 'Share as a link',
  'image saved': 'Image saved',
  'share cart': 'Share the bet slip',
  'share events and odds': 'Share events and odds',
  share: 'Share',
  'save image': 'Save the image',
} as const;
