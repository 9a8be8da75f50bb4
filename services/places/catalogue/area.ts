import type { PlaceKind } from '../../generated.ts';

export type Entry = {
  kind: PlaceKind;
  name: string;
  /** Latitude and longitude. */
  at: [number, number];
  /** House number and street, ward, district; parts may be missing from the left. */
  address: string;
  /** As an album takes them. */
  media: string;
  text: string;
  /** In the country's currency; a sight without one is free. */
  price?: [number, number];
  /** Without hours it never closes. */
  hours?: [string, string];
  types?: string;
};

/** The places of one province. */
export type Area = { province: string; places: Entry[] };
