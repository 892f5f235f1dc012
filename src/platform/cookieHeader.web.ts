/** A browser refuses scripts the "Cookie" header; the local back end reads this one in its place. */
export const COOKIE_HEADER = 'x-cookie';
