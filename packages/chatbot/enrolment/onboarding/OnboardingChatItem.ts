import type { IconForm } from '@component-factory/base';

export const OnboardingComponentType = { Text: 'Text', Button: 'Button', Bullet: 'Bullet', SmallButton: 'SmallButton' } as const;

export interface OnboardingBullet {
  text: string;
  /** A heading has none. */
  icon?: IconForm;
}

interface Turn {
  isUserMessage: boolean;
  /** It goes on where the bubble before ended. */
  isSequential?: boolean;
}

/** A step of the scripted conversation. */
export type OnboardingChatItem = Turn &
  (
    | { componentType: typeof OnboardingComponentType.Bullet; bullets: readonly OnboardingBullet[] }
    | { componentType: Exclude<keyof typeof OnboardingComponentType, 'Bullet'>; text: string }
  );

const { Bullet, Button, SmallButton, Text } = OnboardingComponentType;

/** What scripts are written with; the assistant's turns follow each other unless told otherwise. */
export const says = (text: string, isSequential = true): OnboardingChatItem => ({
  componentType: Text,
  text,
  isSequential,
  isUserMessage: false,
});
export const answers = (text: string): OnboardingChatItem => ({ componentType: Text, text, isUserMessage: true });
export const lists = (bullets: readonly OnboardingBullet[], isSequential = true): OnboardingChatItem => ({
  componentType: Bullet,
  bullets,
  isSequential,
  isUserMessage: false,
});
export const offers = (componentType: typeof Button | typeof SmallButton, text: string): OnboardingChatItem => ({
  componentType,
  text,
  isSequential: true,
  isUserMessage: false,
});

/** What a turn says, without its tags. */
export const wordsOf = (item: OnboardingChatItem): string =>
  (item.componentType === Bullet ? item.bullets.map(({ text }) => text).join(', ') : item.text).replaceAll(/<[^>]*>/g, ' ');
