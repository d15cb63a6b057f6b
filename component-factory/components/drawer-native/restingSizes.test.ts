import { type DrawerSizes, restingSizes } from './restingSizes.ts';

test.each<[string, DrawerSizes, number[], number]>([
  ['as high as its content, or the screen', {}, [800], 0],
  ['as high as its content', { isExtensible: false }, [], 0],
  ['opens at its own size', { defaultSize: 400, snapPoints: [240] }, [240, 400, 800], 1],
  ['no higher than allowed', { maxSize: 500, snapPoints: [900, 300] }, [300, 500], 0],
  ['no higher than the screen', { maxSize: 900, defaultSize: 900, minSize: 100 }, [100, 800], 1],
])('%s', (_, props, sizes, openIndex) => {
  expect(restingSizes(props, 800)).toMatchObject({ sizes, openIndex });
});
