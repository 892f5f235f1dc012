import type { Account } from '../customers/accounts';

/** What tells the website who opens its page. Guests have none. */
export const webSessionOf = ({ profile }: Account) => `s%3Asession-${profile.id}`;
