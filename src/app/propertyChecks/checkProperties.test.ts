import { memo } from 'react';

import { checkProperties } from './checkProperties';

const MyBackiesItem = memo(function MyBackiesItem() {
  return null;
});
const Toast = () => null;
const Review = () => null;
const DetailsSection = () => null;
const review = {
  ...{ id: 1, product_id: 2, rating: 5, title: 'Soft', comment: 'Shiny', name: 'Jane' },
  review_date: '2025-03-07',
};

it.each([
  [Toast, { body: { message: 'Saved', expandibleMsg: 'More', extra: 1 } }, undefined],
  [Toast, {}, undefined],
  [Toast, { body: { message: 'Saved' } }, 'Toast: body.expandibleMsg'],
  [MyBackiesItem, { item: { date: 5 } }, 'MyBackiesItem: item.date'],
  [Review, { review: { ...review, hair_type: null } }, undefined],
  [Review, { review: { ...review, review_date: null } }, 'Review: review.review_date'],
  [DetailsSection, { selectedDate: new Date() }, undefined],
  [DetailsSection, { selectedDate: true }, 'DetailsSection: selectedDate'],
])('%p with %j is warned of: %s', (component, properties, fault) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  checkProperties(component, properties);
  checkProperties(component, properties);
  expect(warn.mock.calls).toEqual(fault ? [[expect.stringContaining(`${fault}: `)]] : []);
  warn.mockRestore();
});
