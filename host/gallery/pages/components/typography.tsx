import { type TypographyAppearance, useTheme, View } from '@component-factory/base';
import { ComposableTypography, ComposedElement, escapeMarkup, Typography, TypographyHighlight } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useIsDark } from '../../useIsDark.ts';

const TAGS = {
  b: { fontWeight: 'extraStrong', colorToken: 'interaction-01-100' },
  icon: <ComposedElement size="xxxSmall" icon={{ source: AurelleIconSet.Info.Outline }} />,
} as const;

const Samples = ({ variant }: { variant: 'light' | 'dark' }) => (
  <View styles={{ flexDirection: 'column', gap: 12 }}>
    <ComposableTypography
      text={`A name that looks like a tag: <b>${escapeMarkup('<b> & "Zé"')}</b>\nand a line of its own <icon/>`}
      tags={TAGS}
      baseProps={{ appearance: 'body-200-01', variant }}
    />
    <Typography link="https://example.com" colorToken="link-default-light">
      A link
    </Typography>
    <TypographyHighlight>Highlighted</TypographyHighlight>
    <View styles={{ flexWrap: 'wrap', width: 200 }}>
      <Typography wrap variant={variant}>
        Words that each stand for themselves in a row
      </Typography>
    </View>
    <View styles={{ width: 260 }}>
      <Typography variant={variant} numberOfLines={2} textAlign="end" lineHeight="distant" textCase="upper">
        Two lines at the end of a narrow column, and the rest is cut off
      </Typography>
    </View>
  </View>
);

export const Page = () => {
  const appearances = Object.keys(useTheme()?.typography.appearances ?? {}) as TypographyAppearance[];
  const variant = useIsDark() ? 'dark' : 'light';
  return (
    <View styles={{ flexDirection: 'column', gap: 12 }}>
      <Samples variant={variant} />
      {appearances.map((appearance) => (
        <ComposableTypography
          key={appearance}
          text={`${appearance} <b>1.234,56 €</b> por mês`}
          tags={{ b: { ...TAGS.b, appearance } }}
          baseProps={{ appearance, variant }}
        />
      ))}
    </View>
  );
};
