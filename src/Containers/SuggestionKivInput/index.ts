export { SuggestionKivInput as default } from './SuggestionKivInput';
