/*
 * Runs a React Native bundle in a Node VM context against objects that stand in for the native
 * side. The context's globals give the script linked modules, a clock of its own and a UI manager
 * that keeps committed views as plain trees. Network calls and system links go out through the
 * callbacks of the phone, and their results come back as device events. The caller lets time pass
 * with pass, then reads the latest tree through texts or acts on it through press and type. The
 * tree and the registered event handler are the shared state, so both exist only after the script
 * has run.
 */
import type { Script } from 'node:vm';
import { createContext, runInContext } from 'node:vm';

import { createClock } from './clock';
import { watchWindows } from './iphoneWindows';
import type { View } from './views';
import { allIn, textsIn } from './views';

type Native = Record<string, any>;
/** React adds where in the app it happened. */
export type Problem = string | (Error & { componentStack?: string });

/**
 * What one start needs. The callbacks are the phone's ways to the outside: requests, opened pages
 * and failures all leave through them.
 */
export interface Phone {
  os: 'android' | 'ios';
  /** The native code of all that is linked: a module is there when this declares it. */
  code: string;
  /** What an earlier run left on the device, named as a browser names it. */
  stored: Record<string, unknown>;
  /** Whether the app was allowed all that it may ask for. */
  isAllowed: boolean;
  /** Gets the addresses that the app opens outside. */
  browse: (url: string) => void;
  send: (url: string, request: RequestInit) => Response | Promise<Response>;
  /**
   * Must not return: find relies on it to hand back a view or nothing at all.
   */
  fail: (problem: Problem) => never;
}

const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
const FRAME = { x: 0, y: 0, ...WINDOW };
const INSETS = { top: 24, right: 0, bottom: 24, left: 0 };
/**
 * Time on the phone's clock after which a native animation reports its end.
 */
const ANIMATION_MS = 300;

/** What modules tell about the phone as the app starts. */
const CONSTANTS: Native = {
  DeviceInfo: { Dimensions: { window: WINDOW, screen: WINDOW } },
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 86, patch: 0 }, Version: 35, osVersion: '18' },
  RNCSafeAreaContext: { initialWindowMetrics: { insets: INSETS, frame: FRAME } },
};

/** Has whatever it is asked for: classes, permissions that are granted when asked for, and methods that do nothing. */
const idle = (own: Native = {}): Native =>
  new Proxy(own, {
    // The order of the checks matters. Own members come first, and symbols leave here because the
    // name tests below work on strings alone. Permission names end in Async too, so they have to
    // be caught before the last line, which would answer null.
    get(_, name) {
      if (name in own || typeof name === 'symbol') return own[name as string];
      if (/^[A-Z]/.test(name))
        return function Idle(this: Native) {
          // A constructor that returns an object replaces the new instance. Wrapping the instance
          // keeps the methods of a subclass in reach, as they are found in it before the idle
          // ones.
          return idle(this);
        };
      if (name === 'addListener') return () => ({ remove() {} });
      if (/^create/.test(name)) return () => ({ __serializableRef: true });
      // The grant is kept on the module. With granted false, a get… call answers false; after a
      // request… call it answers true, and so does each later get… call.
      if (name.endsWith('PermissionsAsync'))
        return async () => ({ granted: (own.granted ||= name.startsWith('request')), canAskAgain: true });
      // A name that starts with get or ends in Async yields a promise of null, so callers can
      // await it; other calls give undefined.
      return () => (/^get|Async$/.test(name) ? Promise.resolve(null) : undefined);
    },
  });

/** Runs the app's script as a phone does, on a native side that only pretends: nothing is drawn. */
export function startPhone(script: Script, { os, code, stored, isAllowed, browse, send, fail }: Phone) {
  const clock = createClock();
  let views: View[] = [];
  // Set when the script registers its event handler; press, type and layout events go through it.
  let tell: (target: object, event: string, value: object) => void;

  // Plays one network request as three events in the order that React Native expects: status and
  // headers, then the body, then the end with no error and no timeout. The id in front of each
  // lets the script match them to its request.
  async function request(id: number, { url, method, headers, data }: Native) {
    const response = await send(url, { method, headers, body: data?.string });
    const text = await response.text();
    // The emitter is a global that the script itself sets up, so nothing can be emitted before the
    // script has run.
    const emit = (event: string, ...values: unknown[]) =>
      app.__rctDeviceEventEmitter.emit(event, [id, ...values]);
    emit('didReceiveNetworkResponse', response.status, Object.fromEntries(response.headers), url);
    emit('didReceiveNetworkData', text);
    emit('didCompleteNetworkResponse', null, false);
  }
  const hear = (link: string) => app.__rctDeviceEventEmitter.emit('url', { url: link });
  let requests = 0;
  // Storage holds JSON strings: a stored true is read as "true", and a missing key as null.
  const entry = (key: string) => (key in stored ? JSON.stringify(stored[key]) : null);

  const animations = {
    startAnimatingNode: (_id: number, _node: number, _way: object, end: (how: object) => void) =>
      clock.setTimeout(() => end({ finished: true }), ANIMATION_MS),
  };
  const links = {
    // Addresses with the app's own scheme come back to it as a link that it hears; the others go
    // to the browser.
    openURL: async (url: string) => (url.startsWith('velmora:') ? hear(url) : browse(url)),
  };
  // Answers that matter to the app. They are laid over the idle module of the same name, so what
  // is left out here still exists and does nothing.
  const modules: Native = {
    ExpoDevice: { brand: 'Phone' },
    ExpoLocation: { getCurrentPositionAsync: async () => ({ coords: { latitude: 40.7, longitude: -74 } }) },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ isInternetReachable: true }) },
    ExpoSecureStore: { getValueWithKeyAsync: async (key: string) => entry(`secure.${key}`) },
    IntentAndroid: links,
    LinkingManager: links,
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: clock.now },
    Networking: {
      sendRequest:
        os === 'ios'
          ? (what: Native, tellId: (id: number) => void) => {
              // iOS hands out the id itself, and tells it before the request starts so that the
              // script knows it when the first event arrives. On Android the script brings its own
              // id.
              tellId((requests += 1));
              clock.waitFor(request(requests, what));
            }
          : (method: string, url: string, id: number, headers: object, data: object) =>
              clock.waitFor(request(id, { method, url, headers, data })),
    },
    RNCAsyncStorage: {
      multiGet: ([key]: [string], done: (error: null, entries: unknown[]) => void) =>
        done(null, [[key, entry(key)]]),
    },
  };
  const showWindows = watchWindows({
    later: clock.setTimeout,
    tell: ({ target }, event) => tell(target, event, {}),
    refuse: (reason) => fail(`An iPhone doesn’t open ${reason}.`),
  });
  // Keeps each module once made, so a permission granted by a request is still granted at the next
  // lookup. Modules that aren't linked are kept too, as undefined.
  const found: Native = {};
  const linked = new Proxy(found, {
    get(_, name: string) {
      if (!(name in found)) {
        // Expo modules are looked for by their declared name, as in Name("ExpoDevice") or name =
        // "ExpoDevice". Others count as linked when the name stands as a whole word, with or
        // without RCT in front: Networking is found in RCTNetworking.
        const declaration = name.startsWith('Expo') ? `ame(\\(| = )"${name}"` : `\\b(RCT)?${name}\\b`;
        found[name] = new RegExp(declaration).test(code)
          ? idle({ granted: isAllowed, getConstants: () => CONSTANTS[name] ?? {}, ...modules[name] })
          : undefined;
      }
      return found[name];
    },
  });
  // Views that start with RCT are taken as built in. ViewManagerAdapter_ExpoImage is looked up as
  // the module ExpoImage, and other views under their own name.
  const isLinked = (view: string) =>
    view.startsWith('RCT') || Boolean(linked[/^ViewManagerAdapter_(Expo[A-Za-z]+)/.exec(view)?.[1] ?? view]);

  const app = createContext({
    RN$Bridgeless: true,
    RN$handleException: fail,
    RN$registerCallableModule() {},
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    __nativeComponentRegistry__hasComponent: isLinked,
    __workletsModuleProxy: idle({ getStaticFeatureFlag: () => false }),
    // Levels above 1 are warnings and errors, so a console.warn in the app ends the run just as an
    // exception does.
    nativeLoggingHook: (text: string, level: number) => level > 1 && fail(text),
    TextEncoder,
    setTimeout: clock.setTimeout,
    setInterval: clock.setInterval,
    clearTimeout: clock.clear,
    clearInterval: clock.clear,
    // One frame lasts 16 ms of the phone's clock.
    requestAnimationFrame: (work: (now: number) => void) => clock.setTimeout(() => work(clock.now()), 16),
    cancelAnimationFrame: clock.clear,
    nativeModuleProxy: linked,
    expo: {
      modules: linked,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
    nativeFabricUIManager: idle({
      registerEventHandler: (handler: typeof tell) => (tell = handler),
      createNode(tag: number, name: string, _root: number, props: Native | null, target: object) {
        if (!isLinked(name)) fail(`The view ${name} isn’t linked.`);
        // Nothing is measured, so each view that asks gets the frame of the whole window. The
        // timer puts the event after the creation of the node.
        if (props?.onLayout) clock.setTimeout(() => tell(target, 'topLayout', { layout: FRAME }));
        // Reanimated tells by this key what lives on the native side.
        return { tag, name, props: props ?? {}, target, children: [], REANIMATED_MAGIC_KEY: true };
      },
      cloneNodeWithNewProps: (view: View, props: object) => ({ ...view, props: { ...view.props, ...props } }),
      // Children are appended anew to such a clone. A fresh array keeps them out of the tree that
      // still shows.
      cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
      cloneNodeWithNewChildrenAndProps: (view: View, props: object) => ({
        ...view,
        props: { ...view.props, ...props },
        children: [],
      }),
      createChildSet: () => [],
      appendChild: (parent: View, child: View) => parent.children.push(child),
      appendChildToSet: (set: View[], view: View) => set.push(view),
      // A commit replaces the whole tree at once, so find and texts don't see one that is half
      // built.
      completeRoot(_root: number, set: View[]) {
        views = set;
        if (os === 'ios') showWindows(set);
      },
    }),
  });
  // The script has to run first: it defines the registry through which the app is then started.
  script.runInContext(app);
  runInContext('RN$AppRegistry.runApplication("main", { rootTag: 1 }, 1)', app);

  /** The last one lies above the others. */
  function find(name: string, isOne: (view: View) => boolean) {
    // The name must equal the accessibility label or all the text inside the view joined together,
    // so a button whose text is split into “LOG” and “ IN” is found as “LOG IN”.
    const candidates = views.flatMap(allIn).filter(isOne);
    const called = (view: View) => [view.props.accessibilityLabel, textsIn(view).join('')];
    return (
      candidates.findLast((view) => called(view).includes(name)) ??
      fail(`“${name}” isn’t there, only: ${candidates.flatMap(called).join(' | ')}`)
    );
  }
  return {
    pass: clock.pass,
    hear,
    // Only views with a click handler are candidates, so a plain text of the same name isn't
    // pressed in place of its button.
    press: (name: string) => tell(find(name, ({ props }) => props.onClick).target, 'topClick', {}),
    type: (name: string, text: string) =>
      tell(find(name, (view) => view.name.includes('TextInput')).target, 'topChange', { text }),
    texts: () => views.flatMap(textsIn),
    /** What a module of the script exports. */
    module: (id: string) => runInContext(`__r(${id})`, app),
  };
}
