/*
 * Shows coach marks: a full one in each variant, one with custom content and no arrow placement,
 * and a narrow one per placement. There is no state and the handlers do nothing, so pressing a
 * button leaves the cards as they are.
 */
import { type CoachMarkPlacement, View } from '@component-factory/base';
import { CoachMark, Typography } from '@component-factory/components';

/**
 * The order runs clockwise round the card from the top start corner. Each value is also the card's
 * key and description, so a card names the placement it shows.
 */
const PLACEMENTS: readonly CoachMarkPlacement[] = ['topStart', 'top', 'topEnd', 'right', 'bottomEnd', 'bottom', 'bottomStart', 'left'];
const nothing = () => undefined;

export const Page = () => (
  <View sx={{ bg: 'color_01.70', radius: 'xxxSmall', w: '100%', maxWidth: 390 }} styles={{ flexDirection: 'column', gap: 20, padding: 20 }}>
    {(['dark', 'light'] as const).map((variant) => (
      <CoachMark
        key={variant}
        variant={variant}
        arrowPlacement="bottomEnd"
        title="Your categories"
        description="Create categories of your own, and give each of them a budget."
        indexLabel="1/3"
        leftButton={{ label: 'Skip', onPress: nothing }}
        rightButton={{ label: 'Next', onPress: nothing }}
        onCloseButtonPress={nothing}
      />
    ))}
    <CoachMark
      description="A card without an arrow"
      customContent={<Typography appearance="body-75-01">and with other content</Typography>}
    />
    <View styles={{ flexWrap: 'wrap', columnGap: 20, rowGap: 12 }}>
      {PLACEMENTS.map((placement) => (
        <CoachMark key={placement} width={160} variant="light" arrowPlacement={placement} description={placement} />
      ))}
    </View>
  </View>
);
