/**
 * Names a resource's actions twice over, as literal types and as strings at run time, so that a
 * misspelt key fails to compile.
 */
type Verb = 'GET' | 'GET_ALL' | 'POST' | 'PATCH';
type Invalidation = 'INVALIDATE_ITEM' | 'INVALIDATE_LIST';
type KeysOf<V> = V extends Verb ? V | `${V}_SUCCESS` | `${V}_FAILURE` : V;

export type ActionTypes<Name extends string, V extends Verb | Invalidation> = {
  readonly [K in KeysOf<V> & string]: `${Name}_${K}`;
};

/** `actionTypes('OTP', ['POST'])` is `{POST: 'OTP_POST', POST_SUCCESS: 'OTP_POST_SUCCESS', POST_FAILURE: 'OTP_POST_FAILURE'}`. */
export function actionTypes<Name extends string, V extends Verb | Invalidation>(name: Name, verbs: readonly V[]) {
  const keys = verbs.flatMap((verb) =>
    verb.startsWith('INVALIDATE') ? [verb] : [verb, `${verb}_SUCCESS`, `${verb}_FAILURE`],
  );
  // The cast is unchecked: the suffixes above and those in `KeysOf` have to change together.
  return Object.fromEntries(keys.map((key) => [key, `${name}_${key}`])) as ActionTypes<Name, V>;
}
