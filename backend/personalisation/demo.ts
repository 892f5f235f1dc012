/** Content that the personalisation service would choose, by the place that shows it. */
const content: Record<string, Record<string, unknown>> = {
  'Shop pencil banner': { siteMessages: ['Free shipping on every auto-delivery'] },
};

export function chooseContent(selectors: string[]) {
  return selectors.flatMap((name, index) =>
    Object.hasOwn(content, name)
      ? [
          {
            id: index + 1,
            name,
            type: 'DECISION',
            variations: [{ id: 1, payload: { type: 'CUSTOM_JSON', data: content[name]! } }],
            groups: [],
          },
        ]
      : [],
  );
}
