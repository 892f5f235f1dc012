import { requestEntries } from './requestStatus';

describe('requestEntries', () => {
  it.each([
    ['X_REQUEST', { X: { status: 'LOADING' } }],
    ['X_RESET', { X: { status: 'NOT_STARTED' } }],
    ['X_ERROR', { X: { status: 'ERROR', error: 'text' } }],
    ['X_SUCCESS', { X: { status: 'SUCCESS' } }],
    ['GET_REQUEST_SUCCESS', { GET: { status: 'LOADING' } }],
    ['UPDATE_SESSION', {}],
  ])('%s gives %j', (type, expected) => {
    expect(requestEntries({}, { type, payload: 'text' } as any)).toEqual(expected);
  });
});
