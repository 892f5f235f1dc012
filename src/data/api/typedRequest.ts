import type { ZodType } from 'zod';

import type { Operation } from './operation';
import { RestClient } from './restClient';
import { requestOf } from './service';

/** Calls an operation and checks its answer against a record. */
export function typedRequest<Sent, Record>(
  operation: Operation<Sent>,
  record: ZodType<Record>,
  argument: Sent,
) {
  const { method, url, params, data } = requestOf(operation, argument);
  return RestClient.execute({
    method: method!,
    path: url!,
    queryParams: params,
    body: data,
    response: record,
  });
}
