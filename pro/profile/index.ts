/** What other subjects use of this one. */
export { PracticePlace } from './place/PracticePlace';
export { TravelZones } from './place/TravelZones';
