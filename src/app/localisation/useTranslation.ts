import { useSyncExternalStore } from 'react';

import { currentTranslation, onTranslationChange, type Translation } from './texts';

/** `const { t } = useTranslation()`: the component draws again when the language changes. */
export const useTranslation = (): Translation => useSyncExternalStore(onTranslationChange, currentTranslation);
