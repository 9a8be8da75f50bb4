export { MediaView } from './Attachments/MediaView';
export { TabBar } from './Attachments/TabBar';
export { TagLocation } from './Attachments/TagLocation';
export { TagUser } from './Attachments/TagUser';
export { Toggle } from './Toggle';
export { FormHeader } from './FormHeader';
