import { useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, type RefreshControlProps, View } from 'react-native';

/** How far a finger has to pull, in points. */
const PULL = 80;

/** React Native's own control does nothing in a browser. A scroll view puts itself inside this one. */
export const RefreshControl = ({ refreshing, onRefresh, tintColor, style, children }: RefreshControlProps) => {
  const frame = useRef<View>(null);
  const refresh = useEffectEvent(() => !refreshing && onRefresh?.());

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    const listening = new AbortController();
    const options = { passive: true, signal: listening.signal };
    let from: number | undefined;
    const begin = ({ touches }: TouchEvent) => {
      from = element.lastElementChild?.scrollTop ? undefined : touches[0]?.clientY;
    };
    const end = ({ changedTouches }: TouchEvent) => {
      if (from !== undefined && (changedTouches[0]?.clientY ?? from) - from >= PULL) refresh();
    };
    element.addEventListener('touchstart', begin, options);
    element.addEventListener('touchend', end, options);
    return () => listening.abort();
  }, []);

  return (
    <View ref={frame} style={style}>
      {refreshing && <ActivityIndicator aria-hidden color={tintColor} style={{ padding: 12 }} />}
      {children}
    </View>
  );
};
