import { deviceStorage } from '@/platform/deviceStorage';

/** How the personalisation service knows a visitor. */
export interface DynamicYield {
  dyCustomerId: string;
  sessionId: string;
}

export function isDY(value: unknown): value is DynamicYield {
  const { dyCustomerId, sessionId } = (value ?? {}) as Partial<DynamicYield>;
  return typeof dyCustomerId === 'string' && typeof sessionId === 'string';
}

/** The ids of one customer on this device; the empty text stands for visitors without an account. */
export class DynamicYieldStorage {
  constructor(private readonly customerId: string) {}

  getDYLocalStorageKey() {
    return `${this.customerId}-dyData`;
  }

  async saveSession(ids: DynamicYield) {
    if (!isDY(ids)) return;
    const { dyCustomerId, sessionId } = ids;
    await deviceStorage.setItem(this.getDYLocalStorageKey(), JSON.stringify({ dyCustomerId, sessionId }));
  }

  async getDY(): Promise<DynamicYield | null> {
    try {
      const ids: unknown = JSON.parse((await deviceStorage.getItem(this.getDYLocalStorageKey())) ?? 'null');
      return isDY(ids) ? ids : null;
    } catch {
      return null;
    }
  }
}
