/*
 * Builds the pages behind a reset link: the form for a new password, the word that it is saved,
 * and the notice for a link that no longer works. The reset-password route chooses among them.
 */
import { html } from 'hono/html';

import { controls } from './checkout/controls';
import type { Page } from './template';

/**
 * The message below and the route's length check both read this, so that they name the same limit.
 */
export const SHORTEST_PASSWORD = 8;
const TOO_SHORT = `Please enter at least ${SHORTEST_PASSWORD} characters.`;

/** Where the mail for a forgotten password leads. */
export function newPasswordPage(isTooShort = false): Page {
  const { field } = controls({}, isTooShort ? { password: TOO_SHORT } : {});
  return {
    title: 'Choose a new password',
    body: html`<form method="post" novalidate>
      ${field('password', 'New password', 'new-password', { isSecret: true })}
      <button class="button">Save password</button>
    </form>`,
  };
}

export const passwordSaved: Page = {
  title: 'Your new password is saved',
  lead: 'Go back to the app and log in with it.',
};

export const usedPasswordLink: Page = {
  title: 'This link has been used or has expired',
  lead: 'Ask for another one in the app, under "Forgot Password?".',
};
