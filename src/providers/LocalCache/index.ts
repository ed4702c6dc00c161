export { LocalCacheProvider } from "./LocalCacheProvider";
