/** Runs in the page before its scripts. Browsers have no such setting, so each font size is enlarged when it is set. */
export const enlargeLetters = (scale: number) => {
  const enlarge = (size: string) => size.replace(/[\d.]+(?=px)/, (number) => `${scale * Number(number)}`);

  const sheets = CSSStyleSheet.prototype;
  const insert = Reflect.get(sheets, 'insertRule') as (this: CSSStyleSheet, rule: string, index?: number) => number;
  sheets.insertRule = function insertEnlarged(rule, index) {
    return insert.call(this, rule.replace(/(font-size|line-height):[\d.]+px/g, enlarge), index);
  };

  const own = Object.getOwnPropertyDescriptor(HTMLElement.prototype, 'style');
  Object.defineProperty(HTMLElement.prototype, 'style', {
    get(this: HTMLElement) {
      return new Proxy(own?.get?.call(this) as CSSStyleDeclaration, {
        get: (style, name) => {
          const value: unknown = Reflect.get(style, name);
          return typeof value === 'function' ? value.bind(style) : value;
        },
        set: (style, name, value: string) =>
          Reflect.set(style, name, name === 'fontSize' || name === 'lineHeight' ? enlarge(String(value)) : value),
      });
    },
  });
};
