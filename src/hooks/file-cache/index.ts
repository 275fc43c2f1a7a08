export { TovLRUCache } from './TovLRUCache';
export { TovLRUCacheProvider } from './TovLRUCacheProvider';
