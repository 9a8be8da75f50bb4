export { ContributeStatistic } from './ContributeStatistic';
export { CreationAction } from './CreationAction';
export { UserInformation } from './UserInformation';
