import { Box, type ElementSizeKey, Image } from '@component-factory/base';
import { ConvertPxToNumber, createLook, useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { ShadowCard } from '@vantor/core/widgets/shadow-card';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VaultType } from '#enums/VaultType.ts';
import { useImageVault } from '#images/useImageVault.ts';
import type { Vault } from '#records/types.ts';
import { CompartmentBadge } from './CompartmentBadge.tsx';
import { Content } from './Content.tsx';
import { useGetCompartmentWidth } from './gridSizing.ts';
import { isUnconfigured } from './isUnconfigured.ts';
import { TextBox, type TextBoxProps } from './TextBox.tsx';

export interface CompartmentProps {
  vault: Vault;
  /** Its balance is hidden. */
  privacy: boolean;
  /** Of the card's element. */
  id: string;
  onPress?: () => void;
  disabledOnPress?: boolean;
  /** What stands right below the card of a vault of this type. */
  compartmentTooltip?: (type: VaultType) => ReactNode;
}

interface CoreProps extends CompartmentProps {
  /** The text stands below the picture. */
  showTextBox?: boolean;
  /** Of the content's corners. */
  radius?: ElementSizeKey;
}

/** The second brand writes on the picture: two lines of a name fit below its emblem. */
const useMinHeight = createLook({ tvq: 0, qx: 172 });

const CompartmentPicture = (props: TextBoxProps) => {
  const width = useGetCompartmentWidth();
  const height = Math.max(width, useMinHeight());
  const { image } = useImageVault(props.vault.image);
  return (
    <View style={{ width, height }}>
      <Image source={image} resizeMode="cover" />
      <Content {...props} />
      <CompartmentBadge vault={props.vault} />
    </View>
  );
};

const CompartmentCore = ({
  vault,
  privacy,
  id,
  onPress,
  disabledOnPress = false,
  compartmentTooltip,
  showTextBox = true,
  radius = 'xxxSmall',
}: CoreProps) => {
  const width = useGetCompartmentWidth();
  const { colorPalette, spacing } = useDesignSystemTheme();
  const press = disabledOnPress ? undefined : onPress;
  const card = { width, marginVertical: ConvertPxToNumber(spacing.s4), backgroundColor: colorPalette.color_01[50] };
  return (
    <View>
      <ShadowCard id={id} radius="xSmall" style={[styles.card, card]}>
        <Box
          styles={{ flexDirection: 'column', overflow: 'hidden' }}
          sx={{ br: radius }}
          onPress={press}
          // What has a link of its own is read with that, not as a button.
          accessibility={
            press && (isUnconfigured(vault) ? { native: { accessible: false, tabIndex: -1 } } : { accessibilityRole: 'button' })
          }
        >
          <CompartmentPicture vault={vault} privacy={privacy} onStart={press} />
          {showTextBox && <TextBox vault={vault} privacy={privacy} onStart={press} />}
        </Box>
      </ShadowCard>
      {compartmentTooltip?.(vault.type)}
    </View>
  );
};

const CompartmentQx = (props: CompartmentProps) => <CompartmentCore {...props} showTextBox={false} radius="mini" />;

/** A vault in the dashboard's grid. */
export const Compartment = withMultiApp<CompartmentProps>({ tvq: CompartmentCore, qx: CompartmentQx });

// A tooltip comes out from behind the card.
const styles = StyleSheet.create({ card: { zIndex: 1 } });
