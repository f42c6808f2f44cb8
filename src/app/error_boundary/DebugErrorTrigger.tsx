/*
 * Draws a small red button that, once pressed, throws an error during the next drawing. It appears
 * only in developer or QA builds with the debug mode stored as on.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { isDevOrQaEnvironment } from '../backend/isQAEnvironment';
import { ErrorBoundaryLevel } from './ErrorBoundaryLevel';
import { ErrorDebugStorage } from './ErrorDebugStorage';

type Position = 'top-left' | 'top-right' | 'bottom-left' | 'bottom-right';

interface Props {
  /**
   * Only goes into the error's message. Whatever its value, the nearest boundary above the button
   * catches the error.
   */
  targetBoundary?: string;
  position?: Position;
  variant?: 'absolute' | 'relative';
  text?: string;
}

/**
 * The relative places keep the button in the layout's flow and just align it; the absolute ones
 * take it out, so its neighbours don't move.
 */
const PLACES: Record<'absolute' | 'relative', Record<Position, ViewStyle>> = {
  relative: {
    'top-left': { alignSelf: 'flex-start', marginTop: 8 },
    'top-right': { alignSelf: 'flex-end' },
    'bottom-left': { alignSelf: 'flex-start', marginTop: 8 },
    'bottom-right': { alignSelf: 'flex-end', marginTop: 8 },
  },
  absolute: {
    'top-left': { position: 'absolute', top: 50, left: 10 },
    'top-right': { position: 'absolute', top: 50, right: 10 },
    'bottom-left': { position: 'absolute', bottom: 100, left: 10 },
    'bottom-right': { position: 'absolute', bottom: 100, right: 10 },
  },
};

/** For testers: makes the nearest boundary catch an error. */
export const DebugErrorTrigger = ({
  targetBoundary = ErrorBoundaryLevel.Component,
  position = 'top-right',
  variant = 'absolute',
  text,
}: Props) => {
  // Stands before the early return, because hooks must run in the same order at every drawing.
  const [error, setError] = useState<Error>();
  if (!isDevOrQaEnvironment || !ErrorDebugStorage.getErrorDebugMode()) return null;
  // React's boundaries catch errors from drawing, not from press handlers, so the press only
  // stores the error and this line throws it. After a reset the button is mounted anew, with no
  // error held.
  if (error) throw error;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text ?? 'Trigger Test Error'}
      onPress={() => setError(new Error(`[TEST ERROR] Triggered to test ${targetBoundary} ErrorBoundary`))}
      style={[styles.pill, PLACES[variant][position]]}
    >
      <View style={styles.mark} />
      {text ? <Text style={styles.text}>{text}</Text> : null}
    </Pressable>
  );
};

// Not the theme's colours: the button belongs to the testers, not to the brand.
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 8,
    borderRadius: 16,
    backgroundColor: '#D32F2F',
    zIndex: 9999,
    elevation: 10,
  },
  mark: { width: 10, height: 10, borderRadius: 5, backgroundColor: '#FFFFFF' },
  text: { color: '#FFFFFF', fontSize: 12, fontWeight: 'bold' },
});
