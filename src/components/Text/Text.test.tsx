/*
 * Checks the flattened style that reaches the native text, once with the defaults alone and once
 * where type, color and style all compete for the same properties.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Text } from './Text';

/**
 * Flattening merges the style array in order, so the expectations see just the winning value of
 * each property.
 */
const drawn = () => StyleSheet.flatten(screen.getByText('Hi').props.style);

it('draws body text unless told otherwise', () => {
  render(<Text>Hi</Text>);
  expect(drawn()).toMatchObject({
    fontFamily: 'Averta-Regular',
    fontSize: 16,
    lineHeight: 24,
    color: '#343434',
  });
});

it("lets the caller's style win over colour and variant", () => {
  render(
    <Text type="H1" color="#911885" style={{ color: '#ffffff', fontSize: 20 }}>
      Hi
    </Text>,
  );
  expect(drawn()).toMatchObject({ fontFamily: 'Averta-Bold', fontSize: 20, color: '#ffffff' });
});
