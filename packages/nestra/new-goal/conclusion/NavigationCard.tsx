import { Box, type IconForm } from '@component-factory/base';
import { ComposedElement, NavigationListItem, Typography } from '@component-factory/components';

interface NavigationCardProps {
  title: string;
  subtitle: string;
  iconLeft: IconForm;
  iconRight: IconForm;
  onPress: () => void;
}

const TILE = { width: 40, height: 40 } as const;
const BORDER = { borderWidth: 1, borderStyle: 'solid', borderColor: 'color_01.90' } as const;

/** Leads to what can be done next. */
export const NavigationCard = ({ title, subtitle, iconLeft, iconRight, onPress }: NavigationCardProps) => {
  const texts = (
    <Box styles={{ flexDirection: 'column' }}>
      <Typography appearance="body-100-03">{title}</Typography>
      <Typography appearance="body-75-01">{subtitle}</Typography>
    </Box>
  );
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ...BORDER, br: 'xxxSmall', mh: 's7' }}>
      <NavigationListItem
        testID="nestra-conclusion-rules-card"
        alignItems="center"
        onPress={onPress}
        startContent={{ content: <ComposedElement mode="full" size="large" icon={{ source: iconLeft }} /> }}
        middleContent={{ content: texts }}
        endContent={{ content: <ComposedElement containerShape="square" sizeOverride={TILE} icon={{ source: iconRight }} /> }}
      />
    </Box>
  );
};
