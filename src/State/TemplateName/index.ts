export { TemplateNameActions, TemplateNameReducer, TemplateNameSelectors } from './slice';
