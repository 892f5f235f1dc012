import type { Persona } from '../customers/persona';

/** What somebody has put aside to buy. Prices come from the catalogue when it is asked for. */
export interface BagContent {
  lines: BagEntry[];
  promotions: number[];
  useCredits: boolean;
  /** The salon where the order will be picked up; without one it is shipped. */
  pickUpAt: number | null;
  /** Pays first, at checkout. */
  giftCard?: { display: string; balance: number };
  /** Shown under the lines. */
  notices?: string[];
}

export interface BagEntry {
  id: number;
  code: string;
  qty: number;
  /** Weeks between deliveries, 0 for a one-time purchase. */
  frequency: number;
  /** The salon that a membership is bought for. */
  locationId?: number;
  /** A gift of the house. */
  isFree?: boolean;
  /** The auto-delivery whose next shipment the line belongs to. */
  refillOf?: number;
}

const CONTENTS: Record<string, Omit<BagEntry, 'id'>[]> = {
  plus: [
    { code: 'chestnut-brown-5n', qty: 1, frequency: 6 },
    { code: 'silk-mask', qty: 2, frequency: 0 },
  ],
  subscriber: [{ code: 'gloss-caramel', qty: 1, frequency: 0 }],
};

export function createBag({ name }: Pick<Persona, 'name'>): BagContent {
  const entries = CONTENTS[name] ?? [];
  return {
    lines: entries.map((entry, index) => ({ ...entry, id: index + 1 })),
    promotions: name === 'plus' ? [502] : [],
    useCredits: false,
    pickUpAt: null,
    notices: name === 'subscriber' ? ['Orders placed by 2 pm ship the same day.'] : [],
  };
}
