import { G } from 'react-native-svg';
import { Badge, type BadgeProps } from './Badge.tsx';
import { Panel } from './Panel.tsx';
import { ShareBar } from './ShareBar.tsx';
import { Words } from './Words.tsx';

interface SharesPanelProps {
  /** Of the panel's top. */
  y: number;
  rows: readonly (Pick<BadgeProps, 'icon' | 'color'> & { name: string; amount: string; share: number })[];
}

const ROW_HEIGHT = 40;

/** Categories, each with its amount and its share. */
export const SharesPanel = ({ y, rows }: SharesPanelProps) => (
  <Panel at={[12, y]} width={176} height={130}>
    {rows.map(({ icon, color, name, amount, share }, index) => (
      <G key={name} y={index * ROW_HEIGHT}>
        <Badge at={[24, 24]} icon={icon} color={color} />
        <Words at={[44, 22]} size={9}>
          {name}
        </Words>
        <Words at={[166, 22]} size={8} isBold anchor="end">
          {amount}
        </Words>
        <ShareBar at={[44, 29]} width={122} share={share} color={color} />
      </G>
    ))}
  </Panel>
);
