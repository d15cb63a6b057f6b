import { Box, type ColorToken, type IconForm, useAnnouncement, useColorToken } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Exclamation } from '@component-factory/icons/aurelle';
import { ExclamationPoint } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';

const useLook = createLook<{ icon: IconForm; color: ColorToken }>({
  tvq: { icon: Exclamation.Outline, color: 'color_03.100' },
  qx: { icon: ExclamationPoint.Fill, color: 'color_04.100' },
});

/** Says under the field what is wrong with its amount. */
export const ErrorMessage = ({ children }: { children: string }) => {
  const { icon, color } = useLook();
  const borderColor = useColorToken()(color);
  useAnnouncement(children);
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ gap: 's2' }}>
      <ComposedElement
        size="xxxSmall"
        mode="inner"
        containerShape="round"
        icon={{ source: icon }}
        fill={color}
        container={{ styles: { borderWidth: 1, borderStyle: 'solid', borderColor } }}
      />
      <Typography appearance="microcopy-100-01" colorToken="feedback-error-light">
        {children}
      </Typography>
    </Box>
  );
};
