import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { typedRequest } from '@/data/api/typedRequest';
import { useCustomer } from '@/data/session/useCustomer';

import { DynamicYieldStorage } from './dynamicYieldStorage';

interface Event {
  name: string;
  properties?: object;
}

async function trackDYEvent({ name, properties = {} }: Event) {
  const { id } = useCustomer.getState();
  const ids = id && (await new DynamicYieldStorage(String(id)).getDY());
  if (!ids) return;
  const sent = { dyId: ids.dyCustomerId, dySessionId: ids.sessionId, event: { name, properties } };
  // An event that is lost costs the customer nothing.
  typedRequest(operations.personalisation.trackDynamicYieldEvent, z.unknown(), sent).catch(() => {});
}

/** Tells the personalisation service what a customer did. It knows nobody without an id. */
export const useDYEvent = () => ({ trackDYEvent });
