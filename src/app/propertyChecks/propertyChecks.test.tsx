import { Slide } from '@/components/ImageSlider/Slide';

import '.';

it('warns while an element is made, and makes it all the same', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const Unchecked = Slide as unknown as (properties: { image: object }) => null;
  const slide = <Unchecked image={{ uri: 5 }} />;
  expect(slide.type).toBe(Slide);
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('Slide: image.uri: '));
});
