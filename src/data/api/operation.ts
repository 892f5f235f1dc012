/** One call of the back end: a row in a table of operations. Service objects and the local back end follow from the rows. */
export interface Operation<Sent = any, Answer = unknown, Path extends string = string> {
  readonly method: 'GET' | 'POST';
  readonly path: Path;
  /** What goes out for the caller's argument: the query of a GET, the JSON body of a POST. */
  readonly send: (argument: Sent) => unknown;
  /** Query of a POST that has one beside its body. */
  readonly query?: (argument: Sent) => unknown;
  /** Never called: it tells the type checker what comes back. */
  readonly answer: () => Answer;
}

type Row = <Sent, Answer, Path extends string>(
  path: Path,
  send: (argument: Sent) => unknown,
  answer: () => Answer,
  query?: (argument: Sent) => unknown,
) => Operation<Sent, Answer, Path>;

export const get: Row = (path, send, answer, query) => ({ method: 'GET', path, send, answer, query });
export const post: Row = (path, send, answer, query) => ({ method: 'POST', path, send, answer, query });

/** The argument goes out as it is: `sends<Credentials>`. */
export const sends = <Sent>(argument: Sent) => argument;
export const sendsNothing = (_: void) => undefined;
/** Names the type of the answer: `gives<SignIn>`. */
export const gives = <Answer>() => undefined as Answer;

export type Operations = Record<string, Operation>;
export type AnswerOf<Row> = Row extends Operation<any, infer Answer> ? Answer : never;
export type PathOf<Row> = Row extends Operation<any, any, infer Path> ? Path : never;
