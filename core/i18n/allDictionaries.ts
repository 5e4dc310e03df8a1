/**
 * The four dictionaries at once, for tests and tools. The app itself must not import this file: it
 * would then load every language at start.
 */
import { addDictionary } from './dictionaries';
import ar from './dictionaries/ar.json';
import en from './dictionaries/en.json';
import es from './dictionaries/es.json';
import fr from './dictionaries/fr.json';

addDictionary('ar', ar);
addDictionary('en', en);
addDictionary('es', es);

export { ar, en, es, fr };
