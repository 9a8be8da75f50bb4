export { SignUpSuccess as default } from './SignUpSuccess';
