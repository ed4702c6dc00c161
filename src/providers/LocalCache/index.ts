export { LocalCacheKeys } from "@/utils/storage";
export { createDraft, type Draft } from "./drafts";
export { cancelDraftWrite, writeDraftNow } from "./draftWriter";
export {
	createLocalCacheContext,
	LocalCacheProvider,
	useLocalCacheContext,
} from "./LocalCacheProvider";
export { buildCustomId, generateLocalCacheKey, isStorageKeyOfRecord } from "./localCacheKey";
export { useLocalCache, useLocalCacheDelete } from "./useLocalCache";
