export { ChooseLocation as default } from './ChooseLocation';
