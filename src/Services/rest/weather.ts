import { OPEN_METEO } from '@/Config/endpoints';
import { createClient } from './client';

type WeatherRequest = {
  latitude: number;
  longitude: number;
  /** YYYY-MM-DD */
  start_date: string;
  end_date: string;
  timezone: string;
  current_weather: boolean;
  daily: string[];
};

/** One entry for each day in every list; null where there is no forecast. */
export type ServerWeather = {
  daily: {
    time: string[];
    weathercode: (number | null)[];
    apparent_temperature_max: (number | null)[];
    apparent_temperature_min: (number | null)[];
    windspeed_10m_max: (number | null)[];
  };
  daily_units: Record<string, string>;
};

const { api, ask } = createClient(OPEN_METEO);

export const WeatherServiceApi = {
  api,
  getWeatherData: (params: WeatherRequest) => ask<ServerWeather>('GET', '/forecast', { params }),
};
