import type { AnswerOf, PathOf } from '@/data/api/operation';
import type { operations } from '@/data/api/operations';

import type { Account } from '../customers/accounts';

import type { World } from './world';

/** The back end's way to refuse: becomes the API's error record. */
export class ApiError extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409,
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

export interface Call {
  world: World;
  /** The signed-in customer, else the guest. */
  account: Account;
  isSignedIn: boolean;
  /** Token of the session that asks. */
  token: string;
  /** Query of a GET, body of a POST: outside input, nothing about it is certain. */
  sent: Record<string, any>;
  query: Record<string, string>;
}

type Tables = typeof operations;
type Answer<Row> = (call: Call) => Loose<AnswerOf<Row>>;

export type AnswersOf<Area extends keyof Tables> = {
  [Name in keyof Tables[Area] as PathOf<Tables[Area][Name]>]: Answer<Tables[Area][Name]>;
};
export type ApiPath = { [Area in keyof Tables]: keyof AnswersOf<Area> }[keyof Tables];
/** Every path that the app calls: an operation without an answer is a type error. */
export type Answers = { [Path in ApiPath]: (call: Call) => unknown };

/** Dates become texts on their way, so either will do. */
type Loose<Value> = Value extends Date
  ? Date | string
  : Value extends (infer Item)[]
    ? Loose<Item>[]
    : Value extends object
      ? { [Key in keyof Value]: Loose<Value[Key]> }
      : Value;
