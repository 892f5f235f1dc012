/*
 * Checks the parser alone on small pieces of markup, then the drawn component for what a tap on a
 * link passes on and for how a block's style reaches the text inside it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Html } from './Html';
import { parseHtml } from './parseHtml';

// Row one keeps "5 < 6" because a tag needs a letter right after the bracket. In row three the
// closing b also ends the i left open inside it, so " there" stands outside both. In row five the
// style element has no end and swallows the rest, while "a" and "b" join into one text.
it.each([
  ['plain &amp; simple &#8211; 5 < 6 &unknown;', ['plain & simple – 5 < 6 &unknown;']],
  ['One<br/>\n  two', ['One', '\n', 'two']],
  ['<b>Hi <i>you</b> there', [{ tag: 'b', children: ['Hi ', { tag: 'i', children: ['you'] }] }, ' there']],
  ['</b>stray<custom-tag onclick="x">kept</custom-tag>', ['stray', 'kept']],
  ['a<script>alert("<b>")</script>b<!-- c --><style>d', ['ab']],
  [
    `<A class="x>y" HREF='https://a.example/?b=1&amp;c=2'>go</A>`,
    [{ tag: 'a', href: 'https://a.example/?b=1&c=2', children: ['go'] }],
  ],
  ['<a href="">nowhere</a>', [{ tag: 'a', href: '', children: ['nowhere'] }]],
])('reads %s', (html, nodes) => {
  expect(parseHtml(html)).toEqual(nodes);
});

it('hands a tap on a link to its owner, with the address', () => {
  const onAnchorPress = jest.fn();
  render(<Html html='<p>Members <a href="velmora://shop">save</a></p>' onAnchorPress={onAnchorPress} />);
  const event = { preventDefault: jest.fn() };
  fireEvent.press(screen.getByRole('link', { name: 'save' }), event);
  expect(onAnchorPress).toHaveBeenCalledWith(event, 'velmora://shop');
});

// The text sits in a p inside the styled div, so the alignment has to be handed down, while
// minHeight must stay on the box.
it('gives the texts of a block its text style', () => {
  render(<Html html="<div><p>Hi</p></div>" tagsStyles={{ div: { textAlign: 'center', minHeight: 60 } }} />);
  expect(StyleSheet.flatten(screen.getByText('Hi').props.style)).toMatchObject({ textAlign: 'center' });
  expect(StyleSheet.flatten(screen.getByText('Hi').props.style)).not.toHaveProperty('minHeight');
});
