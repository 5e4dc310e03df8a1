/** What other subjects use of this one. */
export { PracticePlace } from './place/PracticePlace';
export { TravelZones } from './place/TravelZones';
export { CandidateWizard } from './wizard/CandidateWizard';
