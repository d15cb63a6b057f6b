import { Box, type BoxProps } from '@component-factory/base';

type BoxLightProps = Pick<BoxProps, 'styles' | 'sx' | 'onPress' | 'accessibility' | 'native' | 'ref' | 'children'>;

/** A column that can be pressed, without showing it. */
export const BoxLight = ({ styles, ...props }: BoxLightProps) => <Box {...props} styles={{ flexDirection: 'column', ...styles }} />;
