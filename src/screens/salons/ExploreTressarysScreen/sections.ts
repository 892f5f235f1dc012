import type { SalonSection } from '@/data/selectors/salon';
import { strings } from '@/text/strings';

const { closestToMe } = strings.EXPLORE_TRESSARYS_SCREEN;

/** Where distances are known, the nearest salon's region leaves its place by name and comes first. */
export function withClosestFirst(byName: SalonSection[], [nearest]: SalonSection[]) {
  if (!nearest?.data[0]?.distance) return byName;
  return [{ ...nearest, title: closestToMe }, ...byName.filter(({ title }) => title !== nearest.title)];
}

export const startsOpen = ({ title }: SalonSection) => title.toLowerCase() === closestToMe.toLowerCase();
