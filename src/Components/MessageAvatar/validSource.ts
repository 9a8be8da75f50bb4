/*
 * Accepts any number, even 0, or an address with more than blanks; null and undefined give false.
 */
import type { PictureInput } from '@/Components/KivImage';

const isFilled = (text: unknown) => typeof text === 'string' && text.trim() !== '';

/** Whether a picture is worth loading. */
export const validSource = (source?: PictureInput): boolean =>
  typeof source === 'number' || isFilled(typeof source === 'object' ? source?.uri : source);
