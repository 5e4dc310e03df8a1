/** What other subjects use of this one. */
export { ProfileScreen } from './file/ProfileScreen';
export { GalleryScreen } from './gallery/GalleryScreen';
export { PracticePlace } from './place/PracticePlace';
export { TravelZones } from './place/TravelZones';
export { MyReviewsScreen } from './reviews/MyReviewsScreen';
export { ReviewsScreen } from './reviews/ReviewsScreen';
