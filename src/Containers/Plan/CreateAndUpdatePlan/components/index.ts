export { ModalInputNote } from './ModalInputNote';
export { PlanFormContext, TaskList } from './TaskList';
