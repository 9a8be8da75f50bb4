export { PlanMap as default } from './PlanMap';
