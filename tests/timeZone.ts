import { runInThisContext } from 'node:vm';

/** Jest hands tests a copy of the environment, but the clock follows the real one. */
const environment: NodeJS.ProcessEnv = runInThisContext('process.env');

/** Runs the tests in New York and in Berlin: a day must not change on its way through either. */
export const describeInTimeZones = (name: string, tests: () => void) =>
  describe.each(['America/New_York', 'Europe/Berlin'])(`${name} in %s`, (zone) => {
    const before = environment.TZ;
    beforeAll(() => {
      environment.TZ = zone;
    });
    afterAll(() => {
      if (before === undefined) delete environment.TZ;
      else environment.TZ = before;
    });
    tests();
  });
