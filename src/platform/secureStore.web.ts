const PREFIX = 'secure.';

/** A browser has no vault for scripts; entries of their own at least stay out of everything that is read as a whole. */
export const secureStore = {
  getItem: async (key: string) => localStorage.getItem(PREFIX + key),
  setItem: async (key: string, value: string) => localStorage.setItem(PREFIX + key, value),
  removeItem: async (key: string) => localStorage.removeItem(PREFIX + key),
};
