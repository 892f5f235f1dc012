interface Claim {
  host?: string;
  path?: string;
  pathPrefix?: string;
}
const { android } = require('../../app.config');
const claims: Claim[] = android.intentFilters.flatMap(({ data }: { data: Claim[] }) => data);
const paths = claims.filter(({ path, pathPrefix }) => path || pathPrefix);

/** Whether Android brings an address to the app: it takes each path at each host, and without paths all. */
export function isClaimed(address: string) {
  const { host, pathname } = new URL(address);
  const isOwnPath = ({ path, pathPrefix }: Claim) =>
    path === pathname || (pathPrefix !== undefined && pathname.startsWith(pathPrefix));
  return claims.some((claim) => claim.host === host) && (!paths.length || paths.some(isOwnPath));
}
