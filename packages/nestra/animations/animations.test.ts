import { Animations } from './index.ts';

/** The players go by frames and by the shape of the canvas. */
test.each([
  ['getGraphRules', 88, 88, 600],
  ['getSplashCerise', 375, 318, 120],
  ['getStoriesAnimationPT', 375, 480, 180],
  ['getStoriesAnimationEN', 375, 480, 180],
  ['getWelcomePT', 375, 240, 60],
  ['getWelcomeEN', 375, 240, 60],
  ['getStoriesAnimationPtQX', 375, 460, 180],
  ['getStoriesAnimationEnQX', 375, 460, 180],
  ['getWelcomeQX', 375, 320, 245],
] as const)('%s answers one document', (name, w, h, op) => {
  const document = Animations[name]();
  expect(document).toMatchObject({ w, h, ip: 0, op, fr: 60 });
  expect(Animations[name]()).toBe(document);
});
