import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Logger } from '@/platform/crashReporting';

import { SectionBoundary } from './SectionBoundary';

function Section({ text }: { text: string }) {
  if (text.startsWith('bad')) throw new Error(text);
  return <Text>{text}</Text>;
}

const sectionOf = (text: string) => (
  <SectionBoundary content={[text]}>
    <Section text={text} />
  </SectionBoundary>
);

it('tries a failed section once with each new content, until it is good again', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(Logger, 'captureException').mockImplementation();
  render(sectionOf('good'));
  for (const text of ['bad', 'bad', 'bad too', 'bad too', 'good again']) screen.rerender(sectionOf(text));
  expect(screen.getByText('good again')).toBeTruthy();
  expect(report.mock.calls).toEqual([[new Error('bad')], [new Error('bad too')]]);
});
