import { isAxiosError } from 'axios';

/**
 * What may be written down of a failure. A failed request holds the API key, the session token and, at sign-in, the
 * password; an address's query can hold a one-time code.
 */
export function describeError(error: unknown) {
  if (isAxiosError(error)) {
    const { message, code, config, response } = error;
    return {
      message,
      code,
      status: response?.status,
      method: config?.method,
      path: config?.url?.split('?')[0],
    };
  }
  if (error instanceof Error) return { name: error.name, message: error.message, stack: error.stack };
  return { message: String(error) };
}

export function logError(message: string, error: unknown) {
  console.error(`${message}: ${JSON.stringify(describeError(error))}`);
}

/** Drops a library's warning to developers. `LogBox.ignoreLogs` does nothing in a browser. */
export function silenceWarning(beginning: string) {
  if (!__DEV__) return;
  const { warn } = console;
  console.warn = (...parts) => {
    if (!String(parts[0]).startsWith(beginning)) warn(...parts);
  };
}
