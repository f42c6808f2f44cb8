/** The app never ends its timers, as the system ends the app. The returned function does so here. */
export const watchTimers = (): (() => void) => {
  const timers: NodeJS.Timeout[] = [];
  let isOver = false;
  // These aren't spies, which the testing library would take for fake timers.
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const apply = (start: typeof setTimeout, _: unknown, values: unknown[]) => {
      const timer = Reflect.apply(start, globalThis, values) as NodeJS.Timeout;
      if (isOver) clearTimeout(timer);
      else timers.push(timer);
      return timer;
    };
    Object.assign(globalThis, { [name]: new Proxy(globalThis[name], { apply }) });
  }
  return () => {
    isOver = true;
    timers.forEach((timer) => clearTimeout(timer));
  };
};
