/** The screens of this subject, which a browser loads together after the first screen. */
export { ClientRecordScreen } from './record/ClientRecordScreen';
export { SalonScreen } from './SalonScreen';
