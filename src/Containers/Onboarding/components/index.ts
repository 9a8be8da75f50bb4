export { Indicator } from './Indicator';
export { StepView } from './StepView';
