import type { Account } from '../demo/accounts';

/** What tells the website who opens its page. Guests have none. */
export const webSessionOf = ({ profile }: Account) => `s%3Asession-${profile.id}`;
