/*
 * Pairs messages, broken ones included, with the fields that should survive; an empty button list
 * is assumed unless a row names another.
 */
import { parseJsonMessage } from './parseJsonMessage';

it.each([
  ['no JSON', {}],
  ['null', {}],
  ['"text"', {}],
  ['{"imageUrl":5,"mediaId":7,"cta":"x","buttons":{}}', { mediaId: 7 }],
  ['{"buttons":[{"name":"Join"}]}', { buttons: [{ name: 'Join' }] }],
  ['{"cta":{"deeplink":null,"campaign":"may"}}', { cta: { campaign: 'may' } }],
])('reads %s as far as it makes sense', (message, readable) => {
  // `toEqual` ignores keys that hold undefined, as dropped fields may.
  expect(parseJsonMessage(message)).toEqual({ buttons: [], ...readable });
});
