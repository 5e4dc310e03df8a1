// A browser has no secure store: a session lives where every web site keeps it.
export { browserStorage as secureStorage } from './browserStorage';
