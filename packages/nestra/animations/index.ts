import type { AnimationSource } from '@component-factory/base';
import { once } from 'es-toolkit';
import { createConfetti, createGraph, createScrollDocument, createSplash } from './results.ts';
import { aurelle, solenne } from './shapes.ts';
import { createStories } from './stories.ts';
import { createPaperPlane, createWelcome } from './welcome.ts';

/** Drawn when it is first asked for. */
const named = (nm: string, create: () => AnimationSource) => once(() => ({ nm, ddd: 0, markers: [], ...create() }));

const STORIES_HEIGHT = 480;
const STORIES_HEIGHT_QX = 460;

/** The flow's own animations. Each story has 60 frames of its document. */
export const Animations = {
  getGraphRules: named('graph 2', () => createGraph(aurelle)),
  getSplashCerise: named('splash-cerise', () => createSplash(aurelle)),
  getScrollDocument: named('scroll-document', () => createScrollDocument(aurelle)),
  getStoriesAnimationPT: named('animacao-ob-PT-mgnt', () => createStories(aurelle, STORIES_HEIGHT)),
  getStoriesAnimationEN: named('animacao-ob-EN-mgnt', () => createStories(aurelle, STORIES_HEIGHT)),
  getWelcomeEN: named('Bemvindo-EN-magent-1x', () => createWelcome(aurelle)),
  getWelcomePT: named('Bemvindo-PT-magent-1x', () => createWelcome(aurelle)),
  getConfetti: named('confetti', () => createConfetti(solenne)),
  getStoriesAnimationPtQX: named('3_ecras_onboarding_export_PT', () => createStories(solenne, STORIES_HEIGHT_QX)),
  getStoriesAnimationEnQX: named('3_ecras_onboarding_export_EN', () => createStories(solenne, STORIES_HEIGHT_QX)),
  getWelcomeQX: named('aviao_animation_export', () => createPaperPlane(solenne)),
} as const;
