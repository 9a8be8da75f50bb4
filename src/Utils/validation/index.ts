export { validateEmail, validName } from './formats';
export { validator, type MessageKey, type Rule, type RuleInput } from './rule';
export * from './dateRules';
export * from './numberRules';
export * from './textRules';
