/*
 * Checks what RestClient.execute does with an answer that fails its schema when mismatches are not
 * thrown outright: an answer with one odd field passes through raw, while an empty one or one of
 * another kind is rejected.
 */
import { z } from 'zod';

import { httpClient } from './httpClient';
import { RestClient } from './restClient';

const Sections = z.array(z.object({ code: z.string() }));

/**
 * Sets throwOnParsingError to false itself, because the default depends on IS_PRODUCTION. The
 * console is silenced since execute logs each mismatch.
 */
function readAsCustomer(data: unknown, response: z.ZodType = Sections, method = 'GET') {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(httpClient, 'request').mockResolvedValueOnce({ data });
  return RestClient.execute({
    method,
    path: '/sections',
    response,
    throwOnParsingError: false,
  });
}

// The issue lies at [0, 'code'] and not at the root, so the list counts as usable.
it('gives customers a list with an odd entry as it came', async () => {
  await expect(readAsCustomer([{ code: 7 }])).resolves.toEqual([{ code: 7 }]);
});

// For a GET, an issue with an empty path means the whole answer is of the wrong kind.
it.each([{}, null, ''])('does not take %j for a list', async (data) => {
  await expect(readAsCustomer(data)).rejects.toBeInstanceOf(z.ZodError);
});

// For {} the issue lies at 'total', not at the root, so the emptiness check has to reject it. A
// POST skips the root check, so null also depends on counting as empty.
it.each([
  ['GET', {}],
  ['POST', {}],
  ['POST', null],
])('does not take what a %s answers for a record when it is %j', async (method, data) => {
  const Totals = z.object({ total: z.number() });
  await expect(readAsCustomer(data, Totals, method)).rejects.toBeInstanceOf(z.ZodError);
});
