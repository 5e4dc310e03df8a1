export { redirectSystemPath } from '@/shell/root/links/redirectSystemPath';
