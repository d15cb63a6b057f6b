import { Box, type IconForm } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { ShadowCard } from '@vantor/core/widgets/shadow-card';
import { StyleSheet } from 'react-native';

interface RuleCardProps {
  icon: IconForm;
  title: string;
  body: string;
  /** The vault has such a rule. */
  isActive: boolean;
  onPress: () => void;
}

const DISC = 112;
/** Of the disc, outside of the card. */
const HIDDEN = 40;

/** A kind of rule, in the second brand. */
export const RuleCard = ({ icon, title, body, isActive, onPress }: RuleCardProps) => (
  <ShadowCard radius="nano" style={styles.card}>
    <Box
      onPress={onPress}
      accessibility={{ accessibilityRole: 'button', accessibilityState: { selected: isActive } }}
      styles={{ height: 100, alignItems: 'center', overflow: 'hidden', borderWidth: 1, borderStyle: 'solid' }}
      sx={{ br: 'nano', bg: 'color_01.50', borderColor: isActive ? 'color_02.100' : 'color_01.50', gap: 's6', pr: 's6' }}
    >
      <Box
        styles={{ width: DISC, height: DISC, borderRadius: DISC / 2, marginLeft: -HIDDEN, paddingLeft: HIDDEN }}
        style={{ alignItems: 'center', justifyContent: 'center' }}
        sx={{ bg: 'color_02.100' }}
      >
        <ComposedElement size="small" icon={{ source: icon }} fill="color_01.50" />
      </Box>
      <Box styles={{ flexDirection: 'column', flex: 1 }}>
        <Typography appearance="body-200-02">{title}</Typography>
        <Typography appearance="body-100-01">{body}</Typography>
      </Box>
    </Box>
  </ShadowCard>
);

const styles = StyleSheet.create({ card: { width: '100%', marginBottom: 16 } });
