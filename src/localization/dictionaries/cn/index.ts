import { supplement } from '../supplement/cn';
import { accountTexts } from './account';
import { bettingTexts } from './betting';

export const texts = { ...bettingTexts, ...accountTexts };
export { supplement };
