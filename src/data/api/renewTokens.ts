import type { AxiosInstance } from 'axios';

import type { SessionInfo } from '@/data/store/slices/session';

import { operations } from './operations';
import { requestOf } from './service';

/** New tokens for a session whose access token has expired, whoever is signed in by the time they come. */
export async function renewTokens(client: AxiosInstance, refreshToken?: string): Promise<SessionInfo> {
  const { data } = await client.request({
    ...requestOf(operations.customer.refreshSessionToken, refreshToken),
    _hasOwnToken: true,
  });
  return {
    token: data.credentials?.token ?? data.token,
    refreshToken: data.credentials?.refresh_token ?? data.refresh_token,
  };
}
