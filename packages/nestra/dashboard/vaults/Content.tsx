import { ProgressBar, useActionLabels } from '@component-factory/components';
import { ConvertPxToNumber, useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import LinearGradient from 'react-native-linear-gradient';
import type { Vault } from '#records/types.ts';
import { hasProgress } from '#vault/header/hasProgress.ts';
import { TextBox, type TextBoxProps } from './TextBox.tsx';

const SHADE = { colors: ['rgba(0,0,0,0)', 'rgba(0,0,0,0.5)'], locations: [0.4953, 1] };

const Shade = ({ children }: { children: ReactNode }) => (
  <LinearGradient {...SHADE} style={styles.shade}>
    {children}
  </LinearGradient>
);

const GoalProgress = ({ vault, style }: { vault: Vault; style: ViewStyle }) => {
  const light = useDesignSystemTheme().colorPalette.color_01[50];
  const { progress: label } = useActionLabels();
  const progress = vault.goalInformation?.goalCompletedPercentage ?? 0;
  return (
    <View style={style}>
      <ProgressBar
        progress={progress}
        // The vault's button is read with the labels in it, not with their values.
        accessibility={{ accessibilityRole: 'image', accessibilityLabel: `${label}: ${Math.round(progress)}%` }}
        containerProps={{ width: '100%', backgroundColor: `${light}80` }}
        contentProps={{ backgroundColor: light }}
      />
    </View>
  );
};

const ContentTvq = ({ vault }: TextBoxProps) => {
  const margin = ConvertPxToNumber(useDesignSystemTheme().spacing.s6);
  if (!hasProgress(vault.goalInformation)) return null;
  return (
    <Shade>
      <GoalProgress vault={vault} style={{ marginHorizontal: margin, marginBottom: margin }} />
    </Shade>
  );
};

const ContentQx = (props: TextBoxProps) => {
  const { s3, s5, s6 } = useDesignSystemTheme().spacing;
  const place = { marginHorizontal: ConvertPxToNumber(s5), marginBottom: ConvertPxToNumber(s6), marginTop: -ConvertPxToNumber(s3) };
  return (
    <Shade>
      <TextBox {...props} />
      {hasProgress(props.vault.goalInformation) && <GoalProgress vault={props.vault} style={place} />}
    </Shade>
  );
};

/** What lies over a vault's picture. */
export const Content = withMultiApp({ tvq: ContentTvq, qx: ContentQx });

const styles = StyleSheet.create({ shade: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' } });
