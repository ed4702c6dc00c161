export { cancelWrite, type Draft, draftOf, writeDraftNow } from "./drafts";
export { buildCustomId, generateLocalCacheKey, LocalCacheKeys } from "./LocalCacheKeys";
export {
	createLocalCacheContext,
	LocalCacheProvider,
	useLocalCacheContext,
} from "./LocalCacheProvider";
export { useLocalCache, useLocalCacheDelete } from "./useLocalCache";
