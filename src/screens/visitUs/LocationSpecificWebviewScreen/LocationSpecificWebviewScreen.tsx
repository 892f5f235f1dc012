import { SalonPage } from '../SalonPage';

export const LocationSpecificWebviewScreen = () => <SalonPage name="location-specific" />;
