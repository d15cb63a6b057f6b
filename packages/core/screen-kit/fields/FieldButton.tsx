import { Box, useScreenDimensions } from '@component-factory/base';
import { InputField, type InputFieldProps } from '@component-factory/components';
import { StyleSheet, View } from 'react-native';

interface FieldButtonProps extends Pick<InputFieldProps, 'placeholder' | 'endElement'> {
  label: string;
  /** What has been chosen. */
  value: string;
  /** Opens the choice. */
  onPress: () => void;
}

const NARROW_SCREEN = 360;
/** Two dates fit in it. */
const SMALL_TEXT = { fontSize: 16 };

/** Looks like a field and is a button: what lies below it is neither touched nor read by itself. */
export const FieldButton = ({ label, value, onPress, ...field }: FieldButtonProps) => (
  <View>
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.field}>
      <InputField
        {...field}
        size="xxLarge"
        editable={false}
        label={label}
        value={value}
        native={{ tabIndex: -1 }}
        _inputStyles={useScreenDimensions().width < NARROW_SCREEN ? SMALL_TEXT : undefined}
        _inputContainerStyles={{ borderRadius: 16 }}
      />
    </View>
    <Box
      onPress={onPress}
      accessibility={{ accessibilityRole: 'button', accessibilityLabel: `${label} ${value}`.trim() }}
      styles={StyleSheet.absoluteFill}
    />
  </View>
);

const styles = StyleSheet.create({ field: { pointerEvents: 'none' } });
