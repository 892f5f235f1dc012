import { NavigationRouteContext, useRoute } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { BottomSheet, PortalComponents } from '@/components/BottomSheet';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { Logger } from '@/platform/crashReporting';

import { Portal, PortalHost } from './Portal';

const fault = new Error('No such price');
function Faulty(): never {
  throw fault;
}

function renderOnScreen(piece: ReactNode) {
  const onPress = jest.fn();
  render(
    <>
      <NavigationRouteContext value={{ key: 'bag-1', name: 'Bag' }}>
        <Button title="Check out" onPress={onPress} />
        {piece}
      </NavigationRouteContext>
      <PortalHost name={PortalComponents.bottomSheet} />
    </>,
  );
  return onPress;
}

it('lets a sheet know the route of its screen', () => {
  const RouteName = () => <Text>Opened on {useRoute().name}</Text>;
  renderOnScreen(
    <BottomSheet isVisible title="Offers" onDismiss={() => {}}>
      <RouteName />
    </BottomSheet>,
  );
  expect(screen.getByText('Opened on Bag')).toBeTruthy();
});

describe('a fault', () => {
  beforeEach(() => {
    jest.spyOn(Logger, 'captureException').mockImplementation();
    jest.spyOn(console, 'error').mockImplementation();
  });
  afterEach(() => jest.restoreAllMocks());

  it('in a sheet shows there and is reported, and the app goes on', () => {
    const onDismiss = jest.fn();
    const onPress = renderOnScreen(
      <BottomSheet isVisible title="Offers" onDismiss={onDismiss}>
        <Faulty />
      </BottomSheet>,
    );
    expect(screen.getByText('Offers')).toBeTruthy();
    expect(screen.getByText(/bad hair day/)).toBeTruthy();
    expect(Logger.captureException).toHaveBeenCalledWith(fault);

    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(onDismiss).toHaveBeenCalledTimes(1);
    fireEvent.press(screen.getByText('Check out', { includeHiddenElements: true }));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  it('in any other portal is reported and can be put away', () => {
    renderOnScreen(
      <Portal hostName={PortalComponents.bottomSheet}>
        <Faulty />
      </Portal>,
    );
    expect(Logger.captureException).toHaveBeenCalledWith(fault);
    fireEvent.press(screen.getByText('Close'));
    expect(screen.queryByText(/bad hair day/)).toBeNull();
    expect(screen.getByText('Check out')).toBeTruthy();
  });
});
