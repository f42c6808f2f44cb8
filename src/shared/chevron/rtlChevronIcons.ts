// Sets the direction of the browser's page, which the icons below are chosen by.
import '@/app/localisation/texts';
import type { GlyphName } from '@/design_system/glyphs/glyphs';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

const [forward, back] = isRTLEnabled() ? (['left', 'right'] as const) : (['right', 'left'] as const);

/** Points on, whichever way the app is read. */
export const rtlChevronIcon: GlyphName = `caret-${forward}`;
/** Points past something. */
export const rtlDoubleChevronIcon: GlyphName = `caret-double-${forward}`;
/** Points back. */
export const rtlChevronLeftIcon: GlyphName = `caret-${back}`;
/** @public */
export const rtlChevronIconSolid: GlyphName = `caret-${forward}-bold`;
/** @public */
export const rtlChevronLeftIconSolid: GlyphName = `caret-${back}-bold`;
