export { PlaceMustStayList as default } from './PlaceMustStayList';
