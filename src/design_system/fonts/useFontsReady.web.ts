import { fontFaceRules } from '@brand/fonts';

const style = document.createElement('style');
// An iPhone zooms in on a field with smaller letters, and stays there. Only its browser knows this property.
const FIELDS = '@supports (-webkit-touch-callout:none){input,textarea{font-size:16px!important}}';
style.textContent = `${fontFaceRules}\n${FIELDS}`;
document.head.append(style);

/** The browser shows texts at once and swaps the face in when it has come. */
export const useFontsReady = (): boolean => true;
