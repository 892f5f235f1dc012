/** As the back end takes it. Apple tells name and e-mail only the first time. */
export interface AppleAccount {
  code: string;
  user: { appleId: string; firstName: string | null; lastName: string | null; email: string | null };
}
