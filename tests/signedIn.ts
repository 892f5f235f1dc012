import type { SignIn } from '@/data/api/operations/customer';

export const credentialsOf = (customer: string) => ({
  email: `${customer}@velmora.example`,
  password: 'hair-color-1',
});

/** What a device keeps of a customer after this answer to her sign-in. */
export const keptOf = ({ customer: user, credentials }: SignIn) => ({
  root: { session: { user, signInType: 'email' } },
  'secure.session-tokens': {
    token: credentials.token,
    refreshToken: credentials.refresh_token,
    email: user.email,
  },
});
