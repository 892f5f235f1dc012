import { randomUUID } from 'node:crypto';

import type { Account } from '../customers/accounts';
import { createAccounts, createNewAccount } from '../customers/accounts';

export interface LoggedCall {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  /** Missing while the call waits for its answer, and for good when it was cut off. */
  status?: number;
}

/** What the next calls of a path get in place of their answer. */
export interface Interference {
  path: string;
  query: [string, string][];
  timesLeft: number;
  status?: number;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
}

interface Session {
  account: Account;
  /** Missing once it has expired. */
  token?: string;
  refresh_token: string;
  /** The session that this one renewed, until its own token is used. */
  renewed?: Session;
}

/** `npm start` may run for days. */
const MOST_CALLS = 5000;

/** A whole copy of the demo data with its own clock, log and sessions. */
export class World {
  readonly accounts: Account[];
  readonly calls: LoggedCall[] = [];
  interferences: Interference[] = [];
  private readonly clockOffset: number;
  private readonly sessions = new Set<Session>();
  private readonly linkCodes = new Map<string, Account>();

  constructor(now?: Date) {
    this.clockOffset = now ? now.getTime() - Date.now() : 0;
    // Demo dates follow the world's clock.
    this.accounts = createAccounts(this);
  }

  now() {
    return new Date(Date.now() + this.clockOffset);
  }

  get guest() {
    return this.accounts[0]!;
  }

  findAccount(email: string) {
    const wanted = email.trim().toLowerCase();
    return this.accounts.find((account) => account !== this.guest && account.profile.email === wanted);
  }

  signUp(email: string, password: string, phone?: string) {
    const account = createNewAccount(this, { email: email.trim().toLowerCase(), password, phone });
    this.accounts.push(account);
    return account;
  }

  log(call: LoggedCall) {
    this.calls.push(call);
    if (this.calls.length > MOST_CALLS) this.calls.shift();
  }

  /** No mail leaves this computer: who tries the app out reads it in the log or on the terminal. */
  sendMail(to: string, link: string) {
    this.log({ method: 'MAIL', path: '/mail', query: {}, headers: {}, body: { to, link } });
    const { pathname, search } = new URL(link);
    console.log(`Mail to ${to}: open ${pathname}${search}`);
  }

  newLinkCode(account: Account) {
    const code = randomUUID();
    this.linkCodes.set(code, account);
    return code;
  }

  accountOfLink(code: string) {
    return this.linkCodes.get(code);
  }

  /** A link signs in once. */
  redeemLink(code: string) {
    const account = this.linkCodes.get(code);
    this.linkCodes.delete(code);
    return account;
  }

  signIn(account: Account, renewed?: Session) {
    const credentials = { token: `access-${randomUUID()}`, refresh_token: `refresh-${randomUUID()}` };
    this.sessions.add({ account, ...credentials, renewed });
    return credentials;
  }

  signedInWith(token: string) {
    const session = this.sessionWith({ token });
    if (session?.renewed) {
      this.sessions.delete(session.renewed);
      session.renewed = undefined;
    }
    return session?.account;
  }

  /** Neither of the session's tokens serves any more. */
  signOut(token: string) {
    const session = this.sessionWith({ token });
    if (session) this.sessions.delete(session);
  }

  /** A refresh token serves once, or again where the answer got lost: the app was reloaded, or out of reach. */
  refresh(refreshToken: string) {
    const session = this.sessionWith({ refresh_token: refreshToken });
    return session && this.signIn(session.account, session);
  }

  expireAccessTokens() {
    for (const session of this.sessions) session.token = undefined;
  }

  private sessionWith({ token, refresh_token }: Partial<Omit<Session, 'account'>>) {
    return [...this.sessions].find((session) =>
      token ? session.token === token : Boolean(refresh_token) && session.refresh_token === refresh_token,
    );
  }
}

const MOST_WORLDS = 200;
const worlds = new Map<string, World>();

export const worldNamed = (name: string) => keep(name, worlds.get(name) ?? new World());
export const startWorld = (name: string, now?: Date) => keep(name, new World(now));

/** The world that was left alone longest makes room: tests make a new one each. */
function keep(name: string, world: World) {
  worlds.delete(name);
  worlds.set(name, world);
  if (worlds.size > MOST_WORLDS) worlds.delete(worlds.keys().next().value!);
  return world;
}
