import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { Holder, Leaf, Presentation } from '@/app/routes/RouteParameters';

import type { Title } from '../screens';

export interface StackHeaderProps extends NativeStackHeaderProps {
  /** Shows a cross in place of an arrow: the way out of a screen that is done. */
  closes?: boolean;
}

/** How a stack shows one of its screens. */
export interface StackRoute {
  /** A navigator with further screens. Without it the route is a screen of `screens`. */
  navigator?: ComponentType;
  /** In place of the screen's usual title. */
  title?: Title;
  /** In place of the stack's own header; false for screens that draw theirs. */
  header?: ComponentType<StackHeaderProps> | false;
  /** "asAsked": as the caller's `presentationMode` says. */
  presentation?: Presentation | 'asAsked';
  /** The header shows a cross, not an arrow; "unlessCard": but for a caller whose `presentationMode` is "card". */
  closes?: boolean | 'unlessCard';
  /** False where a swipe must not lead back. */
  gestureEnabled?: boolean;
}

/** The screens of a stack, the first one first. */
export type StackRoutes = Partial<Record<Leaf, StackRoute> & Record<Holder, StackRoute & { navigator: ComponentType }>>;
