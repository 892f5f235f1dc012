import type { RequestEntries } from './requestStatus';
import type { Slice } from './slice';
import type { slices } from './slices';

type Slices = typeof slices;

export type RootState = {
  [Name in keyof Slices]: Slices[Name] extends Slice<infer State> ? State : never;
} & { statusReducer: RequestEntries };
