import type { FormHolder } from '@/Utils/forms';
import type { MediaItem } from '@/Utils/mediaItem';

/** What the parts of this folder show and change; the form may hold more. */
export type PlaceValues = {
  name: string;
  latitude?: number | null;
  longitude?: number | null;
  /** The address as the user wants it. */
  userInput: string;
  /** The address as it was found for the point, or as the place has it. */
  foundAddress?: string;
  /** There is no address to correct before a point has been chosen. */
  allowEdit: boolean;
  description: string;
  medias: MediaItem[];
};

/** What `useForm` gives, for a form that has these values among others. */
type PlaceFormHolder = Omit<FormHolder, 'values'> & {
  values: PlaceValues;
  setValues(patch: Partial<PlaceValues>): void;
};

/** The answer of the screen on which a point is chosen. */
export type ChosenPoint = {
  latitude?: number | null;
  longitude?: number | null;
  houseNumber?: string | null;
  street?: string | null;
  ward?: string | null;
  district?: string | null;
  province?: string | null;
  country?: string | null;
};

export type StepProps = { form: PlaceFormHolder; /** Its number in the form. */ step: number };
