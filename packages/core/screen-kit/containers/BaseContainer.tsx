/*
 * Puts its children into a plain view or a scroll view, depending on `isScrollable`. Both variants
 * share one stylesheet call, but only the plain one gets the safe area insets as padding.
 */
import { useSafeAreaInsets } from '@component-factory/base';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { createUseStylesheet } from '#screen-kit/brand/index.ts';

export type BaseContainerProps = {
  children?: ReactNode;
  /** Fills the height there is. */
  grow?: boolean;
  /** Fills the height there is, with its content in the middle. */
  fullCenter?: boolean;
  backgroundColor?: string;
  /** A scrolling container leaves the safe areas to its content. */
  isScrollable?: boolean;
  safeAreaTop?: boolean;
  safeAreaBottom?: boolean;
  testID?: string;
};

type Values = Pick<BaseContainerProps, 'grow' | 'fullCenter' | 'backgroundColor'> & { paddingTop: number; paddingBottom: number };

const useStylesheet = createUseStylesheet((_theme, { grow, fullCenter, backgroundColor, paddingTop, paddingBottom }: Values) => {
  // When `fullCenter` is off this is false or undefined, which spreads into no styles at all.
  const centered = fullCenter && ({ flex: 1, alignItems: 'center', justifyContent: 'center' } as const);
  // An empty colour counts as none: the key is left out instead of being set to an empty string.
  const background = backgroundColor ? { backgroundColor } : undefined;
  // `flexGrow` lets scrolled content fill a tall screen and still become longer than it; `flex: 1`
  // would tie it to the height there is.
  return StyleSheet.create({
    box: { paddingTop, paddingBottom, ...centered, ...(grow && { flex: 1 }), ...background },
    scrollArea: { ...centered, ...(grow && { flexGrow: 1 }), ...background },
  });
});

/** The outermost box of a screen. */
export const BaseContainer = ({
  children,
  isScrollable,
  safeAreaTop,
  safeAreaBottom,
  testID,
  grow,
  fullCenter,
  backgroundColor,
}: BaseContainerProps) => {
  const { top, bottom } = useSafeAreaInsets();
  // An inset counts only when asked for: with a top inset of 44 the padding is 44 or 0.
  const paddingTop = safeAreaTop ? top : 0;
  const paddingBottom = safeAreaBottom ? bottom : 0;
  const styles = useStylesheet({ grow, fullCenter, backgroundColor, paddingTop, paddingBottom });
  if (!isScrollable) {
    return (
      <View style={styles.box} testID={testID}>
        {children}
      </View>
    );
  }
  // With "handled", a tap on a button inside works while the keyboard is open, instead of only
  // closing the keyboard.
  return (
    <ScrollView
      style={styles.scrollArea}
      contentContainerStyle={styles.scrollArea}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      scrollIndicatorInsets={{ right: 1 }}
      testID={testID}
    >
      {children}
    </ScrollView>
  );
};
