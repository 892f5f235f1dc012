import { html, raw } from 'hono/html';

import { wordMark } from '../../art/logo';

import { reporter } from './reporter';
import { style } from './style';

export interface Action {
  label: string;
  /** Where it leads … */
  href?: string;
  /** … or what it sends to the page's own address. */
  sends?: Record<string, string>;
  isQuiet?: boolean;
}

export interface Card {
  title: string;
  text: string;
  picture?: string;
  price?: string;
  action?: Action;
}

export interface Page {
  title: string;
  lead?: string;
  /** As in the address of /site/pictures. */
  picture?: string;
  cards?: Card[];
  /** What no other page has. */
  body?: ReturnType<typeof html>;
  /** Paragraphs, each under its heading. */
  sections?: readonly (readonly [heading: string, text: string])[];
  actions?: Action[];
  /** The texts stay folded until their headings are pressed. */
  isFolded?: boolean;
  /** What the page tells the app once it is there. */
  posts?: string;
}

interface Visit {
  url: string;
  /** As the website got them. */
  headers: Record<string, string>;
  firstName?: string;
}

/** Every page of the website. It tells our tests what it was sent. */
export function draw(page: Page, { url, headers, firstName }: Visit) {
  const { title, lead, picture, cards = [], sections = [], actions = [], isFolded } = page;
  const sent = Object.entries(headers).map(([name, value]) => `${name}: ${value}`);
  return html`<!doctype html>
    <html lang="en" data-url="${url}" data-posts="${page.posts ?? ''}" data-sent="${sent.join('\n')}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          ${raw(style)}
        </style>
        <script>
          ${raw(reporter)};
        </script>
      </head>
      <body>
        <header><a href="/">${raw(wordMark())}</a></header>
        ${picture && html`<img class="hero" src="/site/pictures/${picture}.svg" alt="" />`}
        <main>
          ${firstName && html`<p class="greeting">Hi ${firstName}!</p>`}
          <h1>${title}</h1>
          ${lead && html`<p class="lead">${lead}</p>`} ${cards.map(drawCard)} ${page.body}
          ${sections.map(([heading, text]) =>
            isFolded
              ? html`<details>
                  <summary>${heading}</summary>
                  <p>${text}</p>
                </details>`
              : html`<h2>${heading}</h2>
                  <p>${text}</p>`,
          )}
          <div class="actions">${actions.map(drawAction)}</div>
        </main>
        <footer>© Velmora</footer>
      </body>
    </html>`;
}

const drawCard = ({ title, text, picture, price, action }: Card) =>
  html`<article>
    ${picture && html`<img src="/site/pictures/${picture}.svg" alt="" />`}
    <div>
      <h3>${title}</h3>
      <p>${text}</p>
      ${price && html`<strong>${price}</strong>`} ${action && drawAction(action)}
    </div>
  </article>`;

function drawAction({ label, href, sends = {}, isQuiet }: Action) {
  const look = isQuiet ? 'quiet' : '';
  if (href) return html`<a class="button ${look}" href="${href}">${label}</a>`;
  return html`<form method="post">
    ${Object.entries(sends).map(
      ([name, value]) => html`<input type="hidden" name="${name}" value="${value}" />`,
    )}
    <button class="button ${look}">${label}</button>
  </form>`;
}
