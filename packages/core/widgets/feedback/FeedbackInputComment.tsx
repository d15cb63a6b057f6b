import { pxToNumber } from '@component-factory/base';
import { InputField, type InputFieldHandle } from '@component-factory/components';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';

type FeedbackInputCommentProps = {
  /** Of what stands above, whose place the field takes while it has the focus. */
  height: SharedValue<number>;
  isFocused: boolean;
  maxCharacters: number;
  onFocus: () => void;
  onBlur: () => void;
  ref?: Ref<InputFieldHandle>;
};

export const FeedbackInputComment = ({ height, isFocused, maxCharacters, onFocus, onBlur, ref }: FeedbackInputCommentProps) => {
  const { t } = useTranslation();
  const { s7, s10 } = useDesignSystemTheme().spacing;
  const [side, top] = [pxToNumber(s7), pxToNumber(s10) + pxToNumber(s7)];
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: withTiming(isFocused ? -height.get() : 0) }] }));
  return (
    <Animated.View style={[{ width: '100%', flexDirection: 'row', paddingTop: top, paddingHorizontal: side }, place]}>
      <InputField ref={ref} size="xxLarge" label={t('shared.feedback.input')} maxLength={maxCharacters} onFocus={onFocus} onBlur={onBlur} />
    </Animated.View>
  );
};
