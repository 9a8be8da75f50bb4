export { TransportList as default } from './TransportList';
