export { ChooseLocationForPlan as default } from './ChooseLocationForPlan';
