import '.';

const PodcastItem = (_: { podcast: object }) => null;

it('warns while an element is made, and makes it all the same', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const item = <PodcastItem podcast={{ title: 5 }} />;
  expect(item.type).toBe(PodcastItem);
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('PodcastItem: podcast.title: '));
});
