import type { sharing as english } from '../en/sharing';
import type { Texts } from '../texts';

export const sharing: Texts<typeof english> = {
  'share event': 'Voqeani ulashish',
  'share match and odds': "O'yin va koeffitsiyentlarni ulashing",
  'send picture': 'Rasm sifatida yuborish',
  'share link': 'Havola sifatida ulashish',
  'image saved': 'Rasm saqlandi',
  'share cart': 'Savatni ulashish',
  'share events and odds': 'Voqea va koeffitsiyentlarni ulashing',
  share: 'Ulashish',
  'save image': 'Rasmni saqlash',
};
