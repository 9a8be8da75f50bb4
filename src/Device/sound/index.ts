import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';
import { orElse } from '../crashReporting/orElse';
import { dev } from '../dev';
import { FILES } from './files';
import type { Sound, SoundName } from './types';

const VOLUME = 0.1;
const players = new Map<SoundName, AudioPlayer>();

function playerFor(name: SoundName) {
  const known = players.get(name);
  if (known) return known;
  const player = createAudioPlayer(FILES[name]);
  player.volume = VOLUME;
  players.set(name, player);
  return player;
}

async function playFromStart(name: SoundName) {
  const player = playerFor(name);
  if (player.currentTime > 0) await player.seekTo(0);
  player.play();
}

export const sound: Sound = {
  setMode() {
    setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' }).catch(
      orElse(undefined),
    );
  },
  play(name) {
    dev.record('sound', 'play', name);
    playFromStart(name).catch(orElse(undefined));
  },
};
