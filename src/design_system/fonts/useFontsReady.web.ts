import { fontFaceRules } from '@brand/fonts';

const style = document.createElement('style');
style.textContent = fontFaceRules;
document.head.append(style);

/** The browser shows texts at once and swaps the face in when it has come. */
export const useFontsReady = (): boolean => true;
