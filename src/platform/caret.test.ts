it.each([
  ['Redmi', '29', true],
  ['Redmi', '28', false],
  ['Pixel', '35', false],
  [null, '35', false],
])('on a %s with version %s hides the caret: %s', (brand, OS_VERSION, expected) => {
  jest.isolateModules(() => {
    jest.doMock('expo-device', () => ({ brand }));
    jest.doMock('./os', () => ({ OS_VERSION }));
    expect(jest.requireActual('./caret').HIDES_CARET).toBe(expected);
  });
});
