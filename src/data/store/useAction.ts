import { useAppDispatch } from './hooks';
import type { RequestAction, RequestStore } from './requestAction';
import type { Outcome } from './useSingleRun';
import { useSingleRun } from './useSingleRun';

/** A change that this component starts. `run` gives the outcome of its own run, and ignores a second press meanwhile. */
export function useAction<Argument, Result>(request: RequestAction<Argument, Result>) {
  const dispatch = useAppDispatch();

  return useSingleRun(async (argument: Argument, letGo): Promise<Outcome<Result>> => {
    const action = request(argument);
    let result!: Result;
    const { status, error } = await dispatch({
      ...action,
      run: async (store: RequestStore) => (result = (await action.run({ ...store, letGo })) as Result),
    });
    if (status === 'SUCCESS') return { status, result };
    return status === 'ERROR' ? { status, error } : { status: 'NOT_STARTED' };
  }, request);
}
