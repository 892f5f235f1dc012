import type { AxiosRequestConfig, AxiosResponse } from 'axios';

import { httpClient } from './httpClient';
import type { Operation, Operations } from './operation';

/** The request that an operation makes for an argument. */
export function requestOf<Sent>(operation: Operation<Sent, unknown>, argument: Sent): AxiosRequestConfig {
  const { method, path, send, query } = operation;
  const sent = send(argument);
  return method === 'GET'
    ? { method, url: path, params: sent }
    : { method, url: path, data: sent, params: query?.(argument) };
}

type Service<Rows extends Operations> = {
  [Name in keyof Rows]: Rows[Name] extends Operation<infer Sent, infer Answer>
    ? (argument: Sent) => Promise<AxiosResponse<Answer>>
    : never;
};

/** A service object: each row becomes a function that sends its request and gives the client's whole response. */
export function service<Rows extends Operations>(rows: Rows) {
  return Object.fromEntries(
    Object.entries(rows).map(([name, row]) => [
      name,
      (argument: unknown) => httpClient.request(requestOf(row, argument)),
    ]),
  ) as Service<Rows>;
}
