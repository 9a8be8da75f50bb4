export { UnbuiltScreen as default } from '@/Components/UnbuiltScreen';
