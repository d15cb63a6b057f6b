/*
 * Draws the large round-up image at the top of a subscription's page, centred. Whether a logo is
 * given decides the background colour, the mode and the source together, with the mapped
 * subscription icon as the fallback.
 */
import { Box, type ElementSizeKey, useColorToken } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';

const useSize = createLook<ElementSizeKey>({ tvq: 'giant', qx: 'xxxLarge' });

/** The logo of whoever is paid, else the usual symbol. */
export const SubscriptionDetailImage = ({ logo }: { logo?: string }) => {
  const usualIcon = useGetMappingIcons()[IconsKeys.SubscriptionO];
  // The background and the mode below test the same condition, so a logo fills the element on
  // color_01.50 and the icon sits inside it on color_01.70.
  const backgroundColor = useColorToken()(logo ? 'color_01.50' : 'color_01.70');
  return (
    <Box styles={{ justifyContent: 'center' }}>
      <ComposedElement
        size={useSize()}
        mode={logo ? 'full' : 'inner'}
        icon={{ source: logo ?? usualIcon }}
        container={{ styles: { backgroundColor } }}
      />
    </Box>
  );
};
