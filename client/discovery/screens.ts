/** The screens of this subject, which a browser loads together after the first screen. */
export { AllServicesScreen } from './allServices/AllServicesScreen';
export { CategoryScreen } from './category/CategoryScreen';
export { FavoritesScreen } from './favorites/FavoritesScreen';
export { ProfessionalScreen } from './professional/ProfessionalScreen';
export { ServiceScreen } from './service/ServiceScreen';
