import { format } from 'node:util';

/**
 * What is logged as an error or a warning fails its test. A test that expects it says so:
 * `jest.spyOn(console, 'error').mockImplementation()`.
 */
const logged: string[] = [];

/** Whether React says this depends on how busy the machine is: it is printed, and fails nothing. */
const isAboutTiming = (text: string) => text.includes('not wrapped in act(');

for (const level of ['error', 'warn'] as const) {
  const print = console[level];
  console[level] = (...parts) => {
    const text = format(...parts);
    if (!isAboutTiming(text)) logged.push(text);
    print(...parts);
  };
}

afterEach(() => {
  const unexpected = logged.splice(0);
  if (unexpected.length) throw new Error(`Unexpectedly logged:\n${unexpected.join('\n')}`);
});
