// The app's three sounds, put together from tones.
import { mkdirSync, writeFileSync } from 'node:fs';
import { createMp3Encoder } from 'wasm-media-encoders';

import { randomFrom } from './painting.mjs';
import { SOUNDS } from './places.mjs';

const RATE = 44100;

/** Adds a tone that glides from one pitch to another and dies away, like a drop or a struck bar. */
function addTone(samples, { at, from, to = from, seconds, volume, decay = 6 }) {
  const length = seconds * RATE;
  const first = Math.floor(at * RATE);
  let phase = 0;
  for (let i = 0; i < length && first + i < samples.length; i++) {
    const time = i / length;
    phase += (2 * Math.PI * from * (to / from) ** time) / RATE;
    // Soft at both ends: a sudden start or stop clicks.
    const ends = Math.min(1, i / 60) * Math.min(1, (1 - time) * 20);
    samples[first + i] += Math.sin(phase) * volume * Math.exp(-decay * time) * ends;
  }
}

function bubbles() {
  const random = randomFrom(9);
  return Array.from({ length: 9 }, (_, i) => {
    const from = 350 + random() * 700;
    const at = i * 0.055 + random() * 0.03;
    return {
      at,
      from,
      to: from * 2.1,
      seconds: 0.05 + random() * 0.05,
      volume: 0.35 + random() * 0.3,
      decay: 5,
    };
  });
}

const SOUND_TABLE = {
  like: {
    seconds: 0.6,
    tones: [
      { at: 0, from: 420, to: 880, seconds: 0.09, volume: 0.7 },
      { at: 0.07, from: 1046, seconds: 0.35, volume: 0.45, decay: 7 },
      { at: 0.12, from: 1568, seconds: 0.4, volume: 0.35, decay: 7 },
    ],
  },
  button: {
    seconds: 0.1,
    tones: [
      { at: 0, from: 900, to: 520, seconds: 0.05, volume: 0.6, decay: 8 },
      { at: 0, from: 2400, to: 1800, seconds: 0.015, volume: 0.2, decay: 8 },
    ],
  },
  burst_bubbles: { seconds: 0.75, tones: bubbles() },
};

async function toMp3(samples) {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: 1, bitrate: 96 });
  // The encoder uses its memory again: the first part is copied before the next call.
  const start = Buffer.from(encoder.encode([samples]));
  return Buffer.concat([start, encoder.finalize()]);
}

export async function drawSounds() {
  mkdirSync(SOUNDS, { recursive: true });
  for (const [name, { seconds, tones }] of Object.entries(SOUND_TABLE)) {
    const samples = new Float32Array(Math.ceil(seconds * RATE));
    for (const tone of tones) addTone(samples, tone);
    writeFileSync(`${SOUNDS}${name}.mp3`, await toMp3(samples));
  }
}
