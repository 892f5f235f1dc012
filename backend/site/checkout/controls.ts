/*
 * Builds the inputs of the checkout form as HTML, bound to one set of typed values and problems.
 * The page calls controls() once per drawing and hands the result to the functions that draw its
 * parts, so a refused form comes back with values and messages in place. Typed values go through
 * the html tag, which escapes them.
 */
import { html, raw } from 'hono/html';

import type { Fields } from './till';

/** The controls of a form, filled with what was typed and marked with what is wrong. */
export function controls(typed: Fields, problems: Fields) {
  const problem = (name: string) =>
    problems[name] && html`<p class="problem" id="${name}-problem">${problems[name]}</p>`;
  // raw keeps the quotes of these attributes, which html would escape. The name goes in as it is,
  // so it must be one from the code.
  const marks = (name: string) =>
    problems[name] && raw(`aria-invalid="true" aria-describedby="${name}-problem"`);

  return {
    problem,
    // Compared as text, because forms send text while ids and tips are numbers.
    choice: (name: string, value: string | number, title: string, note = '', aside = '') =>
      html`<label class="choice">
        <input
          type="radio"
          name="${name}"
          value="${value}"
          ${typed[name] === String(value) ? 'checked' : ''}
        />
        <span><b>${title}</b>${note && html`<small>${note}</small>`}</span>
        ${aside && html`<em>${aside}</em>`}
      </label>`,
    field: (
      name: string,
      label: string,
      autocomplete: string,
      { isHalf = false, isNumeric = false, isSecret = false } = {},
    ) =>
      html`<div class="field ${isHalf ? 'half' : ''}">
        <label for="${name}">${label}</label>
        <input
          id="${name}"
          name="${name}"
          type="${isSecret ? 'password' : 'text'}"
          value="${typed[name]}"
          autocomplete="${autocomplete}"
          inputmode="${isNumeric ? 'numeric' : 'text'}"
          maxlength="80"
          ${marks(name)}
        />
        ${problem(name)}
      </div>`,
    // The options have no value attribute, so their text is what is sent. The blank first one
    // stands for no choice, which readAddress refuses.
    select: (name: string, label: string, options: string[]) =>
      html`<div class="field half">
        <label for="${name}">${label}</label>
        <select id="${name}" name="${name}" ${marks(name)}>
          ${['', ...options].map((one) => html`<option ${typed[name] === one ? 'selected' : ''}>${one}</option>`)}
        </select>
        ${problem(name)}
      </div>`,
  };
}
export type Controls = ReturnType<typeof controls>;
