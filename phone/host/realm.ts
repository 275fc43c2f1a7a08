import vm from 'node:vm';

// biome-ignore lint/suspicious/noExplicitAny: what scripts and their native side hand each other has every shape
export type Any = any;

export type Realm = ReturnType<typeof makeRealm>;

/** The phone's own functions: every engine may call them. */
export const natives = new WeakSet<object>();

/** What the language has and Hermes lacks. */
const LACKING = ['WebAssembly', 'SharedArrayBuffer', 'Atomics'];
const LACKING_IN_INTL = [
  'DisplayNames',
  'DurationFormat',
  'ListFormat',
  'Locale',
  'PluralRules',
  'RelativeTimeFormat',
  'Segmenter',
];

/** A date without arguments is the phone's now. */
const CLOCK = `(now) => {
  const { prototype } = Date;
  globalThis.Date = new Proxy(Date, {
    construct: (Real, args, made) => Reflect.construct(Real, args.length ? args : [now()], made),
    apply: (Real) => new Real(now()).toString(),
    get: (Real, key) => (key === 'now' ? now : Real[key]),
  });
  prototype.constructor = globalThis.Date;
}`;

/** The phones' engine reads any text, but writes none in which more lists and objects than this lie within each other. */
const DEEPEST = 511;

const STRINGIFY = `(isTooDeep) => {
  const { stringify } = JSON;
  JSON.stringify = (...args) => {
    const text = stringify(...args);
    if (text && isTooDeep(text)) throw new RangeError('Maximum nesting level in JSON stringifyer exceeded');
    return text;
  };
}`;

function isTooDeep(text: string) {
  let depth = 0;
  let isQuoted = false;
  for (let i = 0; i < text.length && depth <= DEEPEST; i++) {
    const sign = text[i];
    if (sign === '"') isQuoted = !isQuoted;
    else if (isQuoted) i += sign === '\\' ? 1 : 0;
    else if (sign === '[' || sign === '{') depth += 1;
    else if (sign === ']' || sign === '}') depth -= 1;
  }
  return depth > DEEPEST;
}

/** One JavaScript engine of the phone: with what the language itself has, as in Hermes, and the phone's clock. */
export function makeRealm(name: string, clock: () => number) {
  const context = vm.createContext({}, { name });
  const evaluate = (code: string, filename = name): Any => vm.runInContext(code, context, { filename });
  const global = evaluate('globalThis.global = globalThis');
  delete global.console;
  for (const api of LACKING) delete global[api];
  for (const api of LACKING_IN_INTL) delete global.Intl[api];
  evaluate(CLOCK)(clock);
  evaluate(STRINGIFY)(isTooDeep);

  const encoder = new TextEncoder();
  const encoderClass =
    '(encode) => class TextEncoder { encode(text = "") { return Uint8Array.from(encode(String(text))); } }';
  Object.assign(global, {
    atob,
    btoa,
    TextDecoder,
    TextEncoder: evaluate(encoderClass)((text: string) => encoder.encode(text)),
  });

  const { object, array, promise } = evaluate(`({
    object: (entries = []) => Object.fromEntries(entries),
    array: (items) => Array.from(items),
    promise: (start) => new Promise(start),
  })`);

  /** Values of Node, made anew as this engine's own: "instanceof" and prototypes are then as on a phone. */
  const own = (value: Any): Any => {
    if (Array.isArray(value)) return array(value.map(own));
    if (value instanceof Promise)
      return promise((done: (result: Any) => void, fail: (error: Any) => void) =>
        value.then(
          (result) => done(own(result)),
          (error) => fail(ownError(error)),
        ),
      );
    if (typeof value === 'function' && value instanceof Function) return native(value as () => unknown);
    if (value && Object.getPrototypeOf(value) === Object.prototype)
      return object(Object.entries(value).map(([key, item]) => [key, own(item)]));
    return value;
  };
  const ownError = (error: Any) =>
    error instanceof Error
      ? Object.assign(new global.Error(error.message), { code: (error as Any).code, stack: error.stack })
      : error;

  /** A function of the phone as scripts see it: with values and errors of their own engine. */
  const native = (run: (...args: Any[]) => unknown) => {
    const called = (...args: Any[]) => {
      try {
        return own(run(...args));
      } catch (error) {
        throw ownError(error);
      }
    };
    natives.add(called);
    return called;
  };

  return { name, global, evaluate, object, array, own, native };
}
