import { DeviceEventEmitter, NativeModules } from 'react-native';

type Answers = Record<string, ((...values: never[]) => unknown) | undefined>;

const calls: { name: string; values: unknown[] }[] = [];

const ends: (() => void)[] = [];
let isOn = true;

/** Plays the phone's native side: what fakes and steps need of it. */
export const phone = {
  /** Takes the place of a native module and notes each call. A method that isn't in `answers` resolves to nothing. */
  fakeModule(moduleName: string, answers: Answers = {}): void {
    const method =
      (name: string) =>
      (...values: never[]) => {
        calls.push({ name: `${moduleName}.${name}`, values });
        return answers[name] ? answers[name](...values) : Promise.resolve();
      };
    const value = new Proxy(
      {},
      { get: (_, name) => (typeof name === 'string' && name !== 'then' ? method(name) : undefined) },
    );
    // The preset's own fakes are getters, which would silently ignore an assignment.
    Object.defineProperty(NativeModules, moduleName, { value, configurable: true });
  },

  /** The same for Expo's modules. The preset has a fake for each, to which this adds answers. */
  fakeExpoModule(moduleName: string, answers: Answers): void {
    const core = jest.requireMock<{ requireNativeModule: (name: string) => object }>('expo-modules-core');
    const standIn = core.requireNativeModule;
    core.requireNativeModule = (name) => Object.assign(standIn(name), name === moduleName && answers);
  },

  /** The values of each call of "Module.method" so far. */
  callsOf: (method: string): unknown[][] => calls.filter(({ name }) => name === method).map(({ values }) => values),

  /** Sends an event of the system or of a native module. */
  emit(event: string, payload?: unknown): void {
    if (isOn) DeviceEventEmitter.emit(event, payload);
  },

  /** For a fake that holds something open, such as a connection. */
  atSwitchOff: (end: () => void): void => void ends.push(end),

  /** From here on no event reaches the app, which would only try to connect again. */
  switchOff(): void {
    isOn = false;
    ends.forEach((end) => end());
  },
};
