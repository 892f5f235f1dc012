/** A browser recognises nobody, so it keeps nothing. */
export const biometricStore = {
  getItem: async (_name: string): Promise<string | null> => null,
  async setItem(_name: string, _value: string) {
    throw new Error('A browser has no biometric store');
  },
  async removeItem(_name: string) {},
};
