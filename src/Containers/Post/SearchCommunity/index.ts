export { SearchCommunity as default } from './SearchCommunity';
