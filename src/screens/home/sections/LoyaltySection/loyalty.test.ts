import { amountText, progressOf } from './loyalty';

it.each([
  { currentSpend: 62.5, spendTarget: 100, progress: 0.625, toGo: '37.50' },
  { currentSpend: 0, spendTarget: 100, progress: 0, toGo: '100' },
  { currentSpend: 112, spendTarget: 100, progress: 1, toGo: '0' },
  { currentSpend: 0, spendTarget: 0, progress: 1, toGo: '0' },
])('$currentSpend of $spendTarget leaves $toGo', ({ progress, toGo, ...spend }) => {
  expect(progressOf(spend).progress).toBe(progress);
  expect(amountText(progressOf(spend).toGo)).toBe(toGo);
});
