import { createContext } from 'react';
import type {
  ColorFamily,
  ColorValue,
  ElementSizeKey,
  FontWeightKey,
  InteractionStatus,
  PlainColor,
  TypographySizeKey,
} from '../tokens.ts';

/** What a composition container tells everything inside it. */
export type UIComposition = {
  status?: InteractionStatus;
  size?: ElementSizeKey;
  /** The hue behind the content. */
  background?: ColorFamily;
  foreground?: ColorValue;
  /** Whether the foreground may change for the sake of contrast. */
  autoContrast?: boolean;
  /** The foreground as an enclosing element worked it out. */
  dynamicForegroundColor?: PlainColor;
  fontSize?: number;
  typographySize?: TypographySizeKey;
  radius?: 'round' | 'full';
  square?: boolean;
  weight?: FontWeightKey | number;
  borderWidth?: number;
  container?: number;
  content?: number;
  provider?: string;
};

export const UIComposerContext = createContext<UIComposition | undefined>(undefined);
