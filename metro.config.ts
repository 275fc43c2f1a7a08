import { getDefaultConfig } from 'expo/metro-config';

const config = getDefaultConfig(import.meta.dirname);
type Resolve = NonNullable<typeof config.resolver.resolveRequest>;

/** In a browser this file asks for all of React Native, to find one thing that phones no longer have either. */
const isGreedy = (from: string, name: string) =>
  /@react-navigation.stack/.test(from) && name === '../InteractionManager';

const resolveRequest: Resolve = (context, name, platform) =>
  platform === 'web' && isGreedy(context.originModulePath, name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

export default { ...config, resolver: { ...config.resolver, resolveRequest } };
