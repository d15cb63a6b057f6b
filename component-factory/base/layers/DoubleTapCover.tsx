import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Milliseconds in which a double tap's second tap comes. */
export const DOUBLE_TAP = 500;

/** The highest place of all: a phone reads a larger number as one below zero. */
export const ON_TOP = 2 ** 31 - 1;

/** Catches the second tap of the double tap that brought it: it is meant neither for what just came or goes nor for what lies behind. */
export const DoubleTapCover = () => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return isOver ? null : <View collapsable={false} style={styles.cover} />;
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: ON_TOP } });
