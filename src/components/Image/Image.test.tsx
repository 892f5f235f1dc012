/*
 * Checks which renderer a remote address is given to, and how the styles of an icon turn into the
 * props of its drawing.
 */
import { render, screen } from '@testing-library/react-native';
import { Image as NativeImage } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { RemoteSvg } from '@/platform/RemoteSvg';

import { Image } from './Image';

// Replaced by a component that draws nothing, so no address is loaded. Jest lifts the call above
// the imports, so the test looks for the same replacement.
jest.mock('@/platform/RemoteSvg', () => ({ RemoteSvg: () => null }));

// What counts is whether the part before the question mark ends in lowercase svg. Capitals, a
// fragment after the ending or svg in the query alone lead to the native image.
it.each([
  { uri: 'https://a.example/shade.svg?w=20', renderer: RemoteSvg },
  { uri: 'https://a.example/shade.SVG', renderer: NativeImage },
  { uri: 'https://a.example/shade.svg#top', renderer: NativeImage },
  { uri: 'https://a.example/shade.png?as=svg', renderer: NativeImage },
])('draws $uri with the fitting renderer', ({ uri, renderer }) => {
  render(<Image source={{ uri }} style={{ width: 20, height: 20 }} />);
  expect(screen.UNSAFE_getAllByType(renderer as typeof NativeImage)).toHaveLength(1);
});

it('sizes and tints an icon through lists of styles', () => {
  const markup = '<svg viewBox="0 0 1 1"><path fill="currentColor" d="M0 0h1v1z"/></svg>';
  render(<Image isLocalSvg source={markup} style={[{ width: 16, height: 12 }, { tintColor: '#911885' }]} />);
  const { width, height, style } = screen.UNSAFE_getByType(SvgXml).props;
  expect({ width, height, style }).toEqual({ width: 16, height: 12, style: { color: '#911885' } });
});
