import { useSafeAreaInsets } from '@component-factory/base';
import { BaseContainer, type BaseContainerProps, useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { View } from 'react-native';

interface StartContainerProps extends BaseContainerProps {
  /** Below the content, where the phone keeps its own controls. */
  backgroundColorTab?: string;
}

const StartContainerTvq = ({ backgroundColor, backgroundColorTab, ...props }: StartContainerProps) => {
  const { bottom } = useSafeAreaInsets();
  const { colorPalette } = useDesignSystemTheme();
  const color = backgroundColor ?? colorPalette.color_01[70];
  return (
    <View style={{ flex: 1, paddingBottom: bottom, backgroundColor: backgroundColorTab ?? color }}>
      <BaseContainer {...props} grow safeAreaTop backgroundColor={color} />
    </View>
  );
};

const StartContainerQx = (props: StartContainerProps) => {
  const { colorPalette } = useDesignSystemTheme();
  return <StartContainerTvq {...props} backgroundColor="#06d8e3" backgroundColorTab={colorPalette.color_01[50]} />;
};

/** Holds the page that welcomes a customer. */
export const StartContainer = withMultiApp({ tvq: StartContainerTvq, qx: StartContainerQx });
