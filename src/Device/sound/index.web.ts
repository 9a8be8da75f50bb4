import { Asset } from 'expo-asset';
import { orElse } from '../crashReporting/orElse';
import { dev } from '../dev';
import { FILES } from './files';
import type { Sound, SoundName } from './types';

const VOLUME = 0.1;
const players = new Map<SoundName, HTMLAudioElement>();

function playerFor(name: SoundName) {
  const known = players.get(name);
  if (known) return known;
  const player = new Audio(Asset.fromModule(FILES[name]).uri);
  player.volume = VOLUME;
  players.set(name, player);
  return player;
}

async function playFromStart(name: SoundName) {
  const player = playerFor(name);
  player.currentTime = 0;
  await player.play();
}

export const sound: Sound = {
  // A browser plays them beside all others anyway.
  setMode: () => undefined,
  play(name) {
    dev.record('sound', 'play', name);
    playFromStart(name).catch(orElse(undefined));
  },
};
