export { UnknownAddress as default } from '@/shell/root/links/UnknownAddress';
