const HOUR = 60 * 60 * 1000;
const ZONE = -7 * HOUR;

/** Whether somebody answers the chat: from six to six, at weekends from eight to five, all year at −07:00. */
export function isChatOpen(now: Date) {
  const there = new Date(now.getTime() + ZONE);
  const isWeekend = [0, 6].includes(there.getUTCDay());
  const [from, to] = isWeekend ? [8, 17] : [6, 18];
  const sinceMidnight = there.getTime() % (24 * HOUR);
  return sinceMidnight > from * HOUR && sinceMidnight < to * HOUR;
}
