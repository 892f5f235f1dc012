import { createContext, runInContext } from 'node:vm';

type Native = Record<string, any>;
type View = { text?: string; children: View[] };
/** React adds where in the app it happened. */
export type Problem = string | (Error & { componentStack?: string });

interface Phone {
  os: 'android' | 'ios';
  /** The native code of all that is linked: a module is there when this declares it. */
  code: string;
  /** What an earlier run left on the device, named as a browser names it. */
  stored: Record<string, object>;
  send: (url: string, request: RequestInit) => Response | Promise<Response>;
  draw: (texts: string[]) => void;
  fail: (problem: Problem) => void;
}

const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
const INSETS = { top: 24, right: 0, bottom: 24, left: 0 };

/** What modules tell about the phone as the app starts. */
const CONSTANTS: Native = {
  DeviceInfo: { Dimensions: { window: WINDOW, screen: WINDOW } },
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 86, patch: 0 }, Version: 35, osVersion: '18' },
  RNCSafeAreaContext: { initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...WINDOW } } },
};

/** Has whatever it is asked for: classes, and methods that do nothing. */
const idle = (own: Native = {}): Native =>
  new Proxy(own, {
    get(_, name) {
      if (name in own || typeof name === 'symbol') return own[name as string];
      if (/^[A-Z]/.test(name)) return class {};
      if (/^create/.test(name)) return () => ({ __serializableRef: true });
      return () => (/^get|Async$/.test(name) ? Promise.resolve(null) : undefined);
    },
  });

const textsOf = ({ text, children }: View): string[] => (text ? [text] : children.flatMap(textsOf));

/** Runs the app's script as a phone does, on a native side that only pretends: nothing is laid out, moves or is pressed. */
export function startApp(script: string, { os, code, stored, send, draw, fail }: Phone) {
  async function request(id: number, { url, method, headers, data }: Native) {
    const response = await send(url, { method, headers, body: data?.string });
    const emit = (event: string, ...values: unknown[]) =>
      app.__rctDeviceEventEmitter.emit(event, [id, ...values]);
    emit('didReceiveNetworkResponse', response.status, Object.fromEntries(response.headers), url);
    emit('didReceiveNetworkData', await response.text());
    emit('didCompleteNetworkResponse', null, false);
  }
  let requests = 0;
  const entry = (key: string) => (stored[key] ? JSON.stringify(stored[key]) : null);

  const modules: Native = {
    ExpoLocation: { getForegroundPermissionsAsync: async () => ({ granted: false }) },
    ExpoSecureStore: { getValueWithKeyAsync: async (key: string) => entry(`secure.${key}`) },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now() },
    Networking: {
      sendRequest:
        os === 'ios'
          ? (what: Native, tellId: (id: number) => void) => {
              tellId((requests += 1));
              request(requests, what);
            }
          : (method: string, url: string, id: number, headers: object, data: object) =>
              request(id, { method, url, headers, data }),
    },
    RNCAsyncStorage: {
      multiGet: ([key]: [string], done: (error: null, entries: unknown[]) => void) =>
        done(null, [[key, entry(key)]]),
    },
  };
  const found: Native = {};
  const linked = new Proxy(found, {
    get(_, name: string) {
      const declaration = name.startsWith('Expo') ? `Name\\("${name}"\\)` : `\\b(RCT)?${name}\\b`;
      if (!found[name] && new RegExp(declaration).test(code))
        found[name] = idle({ getConstants: () => CONSTANTS[name] ?? {}, ...modules[name] });
      return found[name];
    },
  });

  const app = createContext({
    RN$Bridgeless: true,
    RN$handleException: fail,
    RN$registerCallableModule() {},
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    __workletsModuleProxy: idle({ getStaticFeatureFlag: () => false }),
    nativeLoggingHook: (text: string, level: number) => level > 1 && fail(text),
    TextEncoder,
    clearTimeout,
    // What is due later is no part of the start, and without it the app comes to rest.
    setTimeout: (work: () => void, ms = 0, ...rest: []) =>
      ms > 1000 ? undefined : setTimeout(work, ms, ...rest),
    setInterval() {},
    requestAnimationFrame: (work: (now: number) => void) => setTimeout(() => work(performance.now()), 16),
    nativeModuleProxy: linked,
    expo: {
      modules: linked,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
    nativeFabricUIManager: idle({
      createNode(_tag: number, view: string, _root: number, props: object) {
        if (!view.startsWith('RCT') && !linked[view.replace('ViewManagerAdapter_', '')])
          fail(`The view ${view} isn’t linked.`);
        // Reanimated tells by this key what lives on the native side.
        return { ...props, children: [], REANIMATED_MAGIC_KEY: true };
      },
      cloneNodeWithNewProps: (view: View, props: object) => ({ ...view, ...props }),
      cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
      cloneNodeWithNewChildrenAndProps: (view: View, props: object) => ({ ...view, ...props, children: [] }),
      createChildSet: () => [],
      appendChild: (parent: View, child: View) => parent.children.push(child),
      appendChildToSet: (views: View[], view: View) => views.push(view),
      completeRoot: (_root: number, views: View[]) => draw(views.flatMap(textsOf)),
    }),
  });
  runInContext(script, app, { filename: os });
  runInContext('RN$AppRegistry.runApplication("main", { rootTag: 1 }, 1)', app);
}
