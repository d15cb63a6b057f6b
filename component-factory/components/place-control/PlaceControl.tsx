import { type KeyDownEvent, StyleSheet, View } from 'react-native';

type PlaceControlProps = {
  label: string;
  place: number;
  count: number;
  disabled?: boolean;
  /** One place on, or back. */
  onMove: (by: 1 | -1) => void;
};

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];
const KEYS: Readonly<Record<string, 1 | -1>> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

/** Lies over something that fingers drag: screen readers move it by their actions, and keyboards by the arrow keys. */
export const PlaceControl = ({ label, place, count, disabled = false, onMove }: PlaceControlProps) => {
  const press = (event: KeyDownEvent) => {
    const by = KEYS[event.nativeEvent.key];
    if (!by || disabled) return;
    event.preventDefault();
    onMove(by);
  };
  return (
    <View
      accessible
      tabIndex={0}
      role="slider"
      aria-label={label}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={place + 1}
      aria-valuetext={`${place + 1} / ${count}`}
      aria-disabled={disabled}
      accessibilityActions={disabled ? undefined : ACTIONS}
      onAccessibilityAction={({ nativeEvent }) => onMove(nativeEvent.actionName === 'increment' ? 1 : -1)}
      onKeyDown={press}
      style={styles.cover}
    />
  );
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
