export { LocalCacheKeys } from "./LocalCacheKeys";
export { LocalCacheProvider } from "./LocalCacheProvider";
export { type LocalCache, useLocalCache } from "./useLocalCache";
