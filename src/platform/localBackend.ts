import Constants from 'expo-constants';

/** The local back end answers on the computer that serves the bundle. */
export const localBackendAddress = () => `http://${Constants.expoConfig?.hostUri ?? 'localhost:8081'}`;
