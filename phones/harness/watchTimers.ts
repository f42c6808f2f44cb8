/** An app never ends its timers: the system ends the app. Returns a function that does so here. */
export const watchTimers = (): (() => void) => {
  const timers: NodeJS.Timeout[] = [];
  // No spies: the testing library would take them for fake timers.
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const apply = (start: typeof setTimeout, _: unknown, values: unknown[]) => {
      const timer = Reflect.apply(start, globalThis, values) as NodeJS.Timeout;
      timers.push(timer);
      return timer;
    };
    Object.assign(globalThis, { [name]: new Proxy(globalThis[name], { apply }) });
  }
  return () => timers.forEach((timer) => clearTimeout(timer));
};
