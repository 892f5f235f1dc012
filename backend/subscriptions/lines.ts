import { product } from '../products/catalogue';

import type { SubscriptionLine } from './demo';

/** The warehouse puts it into the box; no customer orders or removes it. */
export const isLeaflet = ({ code }: SubscriptionLine) => product(code).product_type === 'instructions';

export const isChosenToRecur = (line: SubscriptionLine) => line.attachedToSubscription && !isLeaflet(line);
