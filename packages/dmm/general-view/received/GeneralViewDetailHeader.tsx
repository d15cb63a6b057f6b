import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { useGeneralViewDetailsContext } from '../GeneralViewDetailsContext.tsx';

/** How far the page is scrolled when its name begins to show in the header, and when it does so fully. */
const FADE_IN = [20, 30];

/** The way back; the page's name joins it once the page's own title scrolls away. */
export const GeneralViewDetailHeader = () => {
  const { title, scrollY } = useGeneralViewDetailsContext();
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), FADE_IN, [0, 1], Extrapolation.CLAMP) }));
  return (
    <>
      <Animated.View style={[styles.title, fade]}>
        <HeaderBase title={title} />
      </Animated.View>
      <HeaderBase iconLeft />
    </>
  );
};

const styles = StyleSheet.create({ title: { position: 'absolute', width: '100%', alignItems: 'center' } });
