import { nativeModule } from './nativeModule';

interface LiveActivityModule {
  listAllActivities: () => Promise<unknown[]>;
  /** Gives the push token of the new activity. */
  startActivity: (appointmentId: string) => Promise<string>;
}

/** The status card that iOS shows outside the app. */
export function liveActivityModule() {
  const module = nativeModule<LiveActivityModule>('LiveActivityModule');
  if (!module) throw new Error('This build has no live activities');
  return module;
}
