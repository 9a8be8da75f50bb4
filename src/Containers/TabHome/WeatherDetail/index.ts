export { WeatherDetail as default } from './WeatherDetail';
