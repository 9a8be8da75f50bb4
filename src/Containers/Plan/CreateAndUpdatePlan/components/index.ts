export { Item } from './Item';
export { ListHeader } from './ListHeader';
export { ModalInputNote } from './ModalInputNote';
export { PlanFormContext, TaskList } from './TaskList';
