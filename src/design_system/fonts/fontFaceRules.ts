/** CSS that gives a page the app's faces. A phone has them installed, and no address for them. */
export const fontFaceRules: string = '';
