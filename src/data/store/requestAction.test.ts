import { AxiosError } from 'axios';

import { loginWithEmail, logout } from '@/data/requests/session';
import { Logger } from '@/platform/crashReporting';

import { configureStore } from './configureStore';
import { Cancelled, plainAction, Refusal, requestAction } from './requestAction';

const signIn = loginWithEmail.success({
  email: 'a@b.example',
  credentials: { token: 'token', refresh_token: 'refresh' },
  customer: { email: 'a@b.example', firstName: 'A', lastName: 'B', isDataCompleted: true },
});

it('tells each of two runs that end together how it ended itself', async () => {
  const { store } = configureStore();
  const save = requestAction('SAVE', async (problem: string) => {
    if (problem) throw new Refusal(problem);
  });
  const outcomes = await Promise.all([store.dispatch(save('')), store.dispatch(save('No luck'))]);
  expect(outcomes).toEqual([{ status: 'SUCCESS' }, { status: 'ERROR', error: 'No luck' }]);
});

it.each([
  { thrown: new TypeError('x is undefined'), reports: 1 },
  { thrown: new AxiosError('Network Error'), reports: 0 },
  { thrown: new Cancelled(), reports: 0 },
  { thrown: new Refusal('Sold out'), reports: 0 },
])('reports a body that throws $thrown $reports times', async ({ thrown, reports }) => {
  const log = jest.spyOn(console, 'error').mockReturnValue();
  const report = jest.spyOn(Logger, 'captureException').mockReturnValue();
  await configureStore().store.dispatch(requestAction('SAVE', () => Promise.reject(thrown))());
  expect(report).toHaveBeenCalledTimes(reports);
  log.mockRestore();
  report.mockRestore();
});

describe('when somebody else has signed in meanwhile', () => {
  const note = plainAction<string>('SET_REDIRECTION_URL');

  async function setUp() {
    const { store, restored } = configureStore();
    await restored;
    const answers: ((answer: string) => void)[] = [];
    const load = requestAction('LOAD', async (_: void, { dispatch }) => {
      const answer = await new Promise<string>((resolve) => answers.push(resolve));
      dispatch(note(answer));
      return answer;
    });
    store.dispatch(signIn);
    const early = store.dispatch(load());
    store.dispatch(logout.success());
    return { store, load, early, answers };
  }

  it('drops what the last customer asked for, and the request counts as never made', async () => {
    const { store, early, answers } = await setUp();
    answers[0]!('private');
    expect(await early).toEqual({ status: 'NOT_STARTED' });
    expect(store.getState().statusReducer.LOAD).toEqual({ status: 'NOT_STARTED' });
    expect(store.getState().session.redirectUrl).toBeNull();
  });

  it('lets the present customer wait for her own answer', async () => {
    const { store, load, early, answers } = await setUp();
    const late = store.dispatch(load());
    answers[0]!('private');
    await early;
    expect(store.getState().statusReducer.LOAD).toEqual({ status: 'LOADING' });
    answers[1]!('hers');
    expect(await late).toEqual({ status: 'SUCCESS' });
    expect(store.getState().session.redirectUrl).toBe('hers');
  });
});
