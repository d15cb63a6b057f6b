import { Box, type TypographyAppearance } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { createLook } from '@vantor/core/screen-kit/brand';
import { Drawer } from '@vantor/core/screen-kit/drawer';

interface BalanceDetailDrawerProps {
  visible: boolean;
  title: string;
  description: string;
  maxHeight: number;
  /** It has gone. */
  onClose: () => void;
}

const useLook = createLook<Record<'title' | 'description', TypographyAppearance>>({
  tvq: { title: 'body-100-03', description: 'body-100-02' },
  qx: { title: 'body-100-02', description: 'body-100-01' },
});

/** Explains a balance. */
export const BalanceDetailDrawer = ({ visible, title, description, maxHeight, onClose }: BalanceDetailDrawerProps) => {
  const look = useLook();
  return (
    <Drawer visible={visible} maxHeight={maxHeight} onCloseEnd={onClose} dialog={{ label: title }}>
      <Box sx={{ p: 's6', pb: 's9' }}>
        <ComposedElement size="small" fill="color_01.90" icon={{ source: AurelleIconSet.Faqs.Fill }} sx={{ mt: 'sN2' }} />
        <Box sx={{ pl: 's3' }} styles={{ flex: 1, flexDirection: 'column' }}>
          <Typography appearance={look.title}>{title}</Typography>
          <Box sx={{ pt: 's3' }} styles={{ flexDirection: 'column' }}>
            <Typography appearance={look.description}>{description}</Typography>
          </Box>
        </Box>
      </Box>
    </Drawer>
  );
};
