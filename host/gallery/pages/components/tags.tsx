import { ElementSizeKeys, type TagAppearance, type TagShade, type TagSize, useThemeComponents, View } from '@component-factory/base';
import { Tag, type TagProps, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useState } from 'react';

const APPEARANCES: readonly TagAppearance[] = ['info', 'success', 'error', 'warning'];
const SHADES: readonly TagShade[] = ['100', '50'];
const ROW = { gap: 12, alignItems: 'center', flexWrap: 'wrap' } as const;
const { Calendar, NavDown } = AurelleIconSet;

const Whole = ({ children, ...props }: TagProps) => (
  <Tag {...props}>
    <Tag.Icon icon={{ source: Calendar.Outline }} />
    <Tag.Label>{children}</Tag.Label>
    <Tag.Badge label="3" />
    <Tag.EndIcon />
  </Tag>
);

export const Page = () => {
  const sizes = useThemeComponents().tag?.size ?? {};
  const [presses, setPresses] = useState(0);
  return (
    <View styles={{ flexDirection: 'column', gap: 16, maxWidth: 560 }}>
      {SHADES.map((shade) => (
        <View key={shade} styles={ROW}>
          {APPEARANCES.map((appearance) => (
            <Whole key={appearance} shade={shade} appearance={appearance}>
              {appearance}
            </Whole>
          ))}
        </View>
      ))}
      {ElementSizeKeys.filter((key): key is TagSize => key in sizes).map((size) => (
        <View key={size} styles={ROW}>
          <Whole size={size}>{size}</Whole>
          <Whole size={size} rounded>
            {size}
          </Whole>
          <Tag size={size}>
            <Tag.Label>Label alone</Tag.Label>
          </Tag>
        </View>
      ))}
      <View styles={ROW}>
        <Tag size="xSmall" backgroundColor="color_05.70" onPress={() => setPresses(presses + 1)}>
          <Tag.Label color="color_01.400">Press me</Tag.Label>
          <Tag.EndIcon icon={{ source: NavDown.Outline }} fill="color_02.100" />
        </Tag>
        <Typography>{presses}</Typography>
      </View>
    </View>
  );
};
