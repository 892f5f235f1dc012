/*
 * Draws an account chooser: one button for each account of the request's world but the guest, and
 * one to cancel. The server only lists the accounts; the script in the page waits for a click and
 * hands the choice to the window around it, as a message with the email address as idToken. The
 * message is addressed to the page's own origin, so a surrounding page from another origin gets
 * nothing.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';

import type { Env } from '../server/app';

/** In place of Google's own page: tells the app which of the demo customers has signed in there. */
export const googleAccounts = new Hono<Env>().get('/', (context) => {
  // The guest is told apart by identity, not by a field: it has to be the very object that stands
  // in the accounts, or it would be offered as a choice.
  const { accounts, guest } = context.var.world;
  // Hono's html escapes names and addresses but takes nested templates, and arrays of them, as
  // markup, so the buttons need no joining. Cancel carries no value and therefore sends an idToken
  // of undefined: the receiver has to take that as "nobody chosen".
  return context.html(
    html`<!doctype html>
      <html lang="en">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>Choose an account</title>
          <style>
            body {
              margin: 0;
              font:
                14px/20px system-ui,
                sans-serif;
              color: #1f1f1f;
            }
            header {
              position: sticky;
              top: 0;
              padding: 24px 24px 16px;
              background: #fff;
            }
            h1 {
              margin: 0;
              font:
                400 22px/28px system-ui,
                sans-serif;
            }
            p {
              margin: 4px 0 0;
              color: #5f6368;
            }
            button {
              display: block;
              width: 100%;
              padding: 10px 24px;
              border: 0;
              border-top: 1px solid #e8eaed;
              background: none;
              font: inherit;
              text-align: left;
              cursor: pointer;
            }
            button:hover,
            button:focus-visible {
              background: #f4f6f8;
              outline: none;
            }
            small {
              display: block;
              overflow: hidden;
              text-overflow: ellipsis;
              color: #5f6368;
              font-size: 12px;
            }
            #cancel {
              position: sticky;
              bottom: 0;
              padding: 16px;
              background: #fff;
              color: #0b57d0;
              text-align: center;
            }
          </style>
        </head>
        <body>
          <header>
            <h1>Choose an account</h1>
            <p>to continue to Velmora</p>
          </header>
          ${accounts
            .filter((account) => account !== guest)
            .map(
              ({ profile: { firstName, lastName, email } }) =>
                html`<button value="${email}">${firstName} ${lastName} <small>${email}</small></button>`,
            )}
          <button id="cancel">Cancel</button>
          <script>
            document.addEventListener('click', ({ target }) => {
              const button = target.closest('button');
              if (button) parent.postMessage({ idToken: button.value || undefined }, location.origin);
            });
          </script>
        </body>
      </html>`,
  );
});
