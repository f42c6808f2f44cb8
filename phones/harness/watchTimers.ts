/** An app never ends its timers: the system ends the app. Returns a function that does so here. */
export const watchTimers = (): (() => void) => {
  const timers: NodeJS.Timeout[] = [];
  let isOver = false;
  // No spies: the testing library would take them for fake timers.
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
