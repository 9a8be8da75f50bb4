import type { RequestHandler } from 'express';
import { DAY } from '../days.ts';
import { Refusal } from '../refusal.ts';
import { text } from '../text.ts';

const LONGEST = 16;

/** Clear, partly cloudy, overcast, drizzle, rain, showers, thunderstorm. */
const CODES = [0, 1, 2, 3, 51, 61, 80, 95];

/** A number from 0 to 1 that stays the same for a day and a place. */
function chance(day: number, place: number) {
  const wave = Math.sin(day * 12.9898 + place * 78.233) * 43758.5453;
  return wave - Math.floor(wave);
}

const round = (value: number) => Math.round(value * 10) / 10;

/** A forecast for each day from `start_date` to `end_date`, warmer towards the equator. */
export const forecast: RequestHandler = ({ query }, response) => {
  const first = Date.parse(text(query.start_date));
  const last = Date.parse(text(query.end_date));
  const latitude = Number(query.latitude);
  const longitude = Number(query.longitude);
  const count = (last - first) / DAY + 1;
  if (!(count >= 1 && count <= LONGEST) || Number.isNaN(latitude + longitude))
    throw new Refusal('BAD_REQUEST');

  const days = Array.from({ length: count }, (_, index) => first / DAY + index);
  const place = Math.round(latitude) * 360 + Math.round(longitude);
  const warmth = 36 - Math.abs(latitude) * 0.4;
  response.json({
    latitude,
    longitude,
    timezone: 'GMT',
    daily_units: {
      time: 'iso8601',
      weathercode: 'wmo code',
      apparent_temperature_max: '°C',
      apparent_temperature_min: '°C',
      windspeed_10m_max: 'km/h',
    },
    daily: {
      time: days.map((day) => new Date(day * DAY).toISOString().slice(0, 10)),
      weathercode: days.map((day) => CODES[Math.floor(chance(day, place) * CODES.length)]),
      apparent_temperature_max: days.map((day) => round(warmth + chance(day, place + 1) * 5)),
      apparent_temperature_min: days.map((day) => round(warmth - 6 - chance(day, place + 2) * 3)),
      windspeed_10m_max: days.map((day) => round(5 + chance(day, place + 3) * 22)),
    },
  });
};
