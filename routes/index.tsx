export { Launch as default } from '@/shell/root/Launch';
