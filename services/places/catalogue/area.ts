import type { PlaceKind } from '../../generated.ts';
import type { PlaceRow } from '../data.ts';

export type Entry = {
  kind: PlaceKind;
  name: string;
  /** Latitude and longitude. */
  at?: [number, number];
  /** House number and street, ward, district; parts may be missing from the left. */
  address: string;
  /** As an album takes them. */
  media: string;
  text: string;
  /** In the country's currency; a sight without one is free. */
  price?: [number, number];
  /** Opening and closing time; a place without them never closes. */
  hours?: [string, string];
  types?: string;
  /** The contributor; without one it is the administration. */
  by?: number;
  /** What a review left behind. */
  review?: Partial<PlaceRow>;
  /** The text that its contributor asks for in place of the present one. */
  wantedText?: string;
};

/** The places of one province. */
export type Area = { province: string; places: Entry[] };
