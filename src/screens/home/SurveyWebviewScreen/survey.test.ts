import { hasLeftSurvey, pageOf } from './survey';

const OUTSIDE = 'https://surveys.example/s/1';
const OURS = 'https://www.velmora.example/survey';

it.each([
  [OUTSIDE, 'https://WWW.surveys.example/s/1/page-2', false],
  [OUTSIDE, 'https://velmora.example/refer', false],
  [OUTSIDE, 'https://velmora.example/mobile-app', false],
  [OUTSIDE, 'about:blank', false],
  [OUTSIDE, 'https://velmora.example', true],
  [OURS, `${OURS}?utm_source=mail`, false],
  [OURS, 'https://velmora.example/', false],
  [OURS, `${OURS}/thanks`, true],
])('a survey at %s that moves to %s is over: %s', (survey, page, isOver) =>
  expect(hasLeftSurvey(survey, page)).toBe(isOver),
);

it.each(['/survey', 'https://', 'javascript:alert(1)', undefined])('%s is no page', (url) =>
  expect(pageOf(url)).toBeUndefined(),
);
