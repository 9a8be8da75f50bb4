import { Config } from '@/Config';
import type { AssetKind } from './types';

/** A picture or video that the local services offer as content of the library. */
export type Fixture = {
  url: string;
  /** When it is missing, the last part of the address is the name. */
  filename?: string;
  type: AssetKind;
  posterUri?: string;
  width: number;
  height: number;
  durationMs: number;
  album: string;
};

/** Nothing when the services are away or offer none. */
export async function readFixtures(): Promise<Fixture[]> {
  try {
    const answer = await fetch(`${Config.SERVICES}/dev/library`);
    const fixtures: unknown = answer.ok ? await answer.json() : [];
    return Array.isArray(fixtures) ? (fixtures as Fixture[]) : [];
  } catch {
    return [];
  }
}
