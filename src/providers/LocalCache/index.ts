export { LocalCacheKeys } from "@/utils/storage";
export { cancelDraftWrite, createDraft, type Draft, writeDraftNow } from "./drafts";
export {
	createLocalCacheContext,
	LocalCacheProvider,
	useLocalCacheContext,
} from "./LocalCacheProvider";
export { buildCustomId, generateLocalCacheKey } from "./localCacheKey";
export { useLocalCache, useLocalCacheDelete } from "./useLocalCache";
