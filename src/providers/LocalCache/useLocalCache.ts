import equal from "fast-deep-equal";
import { useContext, useMemo, useRef } from "react";
import { SessionContext } from "@/providers/Session";
import { LocalCacheKeys, storage } from "@/utils/storage";
import {
	createDraft,
	type Draft,
	deleteOrphanedKeys,
	deleteStaleValues,
	restoreDates,
	shouldDeleteData,
} from "./drafts";
import { cancelDraftWrite, scheduleDraftWrite } from "./draftWriter";
import { useLocalCacheContext } from "./LocalCacheProvider";
import { buildCustomId, generateLocalCacheKey } from "./localCacheKey";

interface LocalCache {
	/** Undefined if nothing is stored: without a key, or while nobody is signed in. */
	storageKey: string | undefined;
	/** Returns the stored draft, if there is one. */
	applyFromLocalCache: () => unknown;
	/** When the draft was stored, by the phone's clock in milliseconds. */
	getStoredAt: () => number | undefined;
	setLocalCache: (data: unknown) => void;
	removeLocalCache: () => void;
}

/** Stores a form's input as a draft of the signed-in user, until it is saved or discarded. */
export function useLocalCache(
	key: LocalCacheKeys,
	options?: { id?: string | string[] },
	isWritingSuspended = false,
): LocalCache {
	const { accountId, userId } = useContext(SessionContext).session ?? {};
	const { setIsDeleteInProgress } = useLocalCacheContext();
	const lastData = useRef<unknown>(undefined);
	const customId = buildCustomId(options?.id);

	return useMemo(() => {
		const storageKey =
			key !== LocalCacheKeys.INVALID && accountId && userId
				? generateLocalCacheKey(key, { accountId, userId, customId })
				: undefined;
		const readDraft = () => (storageKey ? storage.readObject<Draft>(storageKey) : undefined);
		return {
			storageKey,
			applyFromLocalCache() {
				deleteOrphanedKeys();
				deleteStaleValues();
				const draft = readDraft();
				if (!storageKey || !draft) return undefined;
				const isOfThisRecord = draft.customId === customId;
				if (!isOfThisRecord || shouldDeleteData(storageKey, draft)) {
					storage.remove(storageKey);
					return undefined;
				}
				return restoreDates(draft.data);
			},

			getStoredAt() {
				const draft = readDraft();
				return draft && +new Date(draft.timestamp);
			},

			setLocalCache(data) {
				if (!storageKey || isWritingSuspended || equal(data, lastData.current)) return;
				lastData.current = data;
				scheduleDraftWrite(storageKey, createDraft(data, customId));
			},

			removeLocalCache() {
				if (!storageKey) return;
				lastData.current = undefined;
				setIsDeleteInProgress(true);
				const deleteDraft = () => {
					cancelDraftWrite(storageKey);
					storage.remove(storageKey);
				};
				// Removed at once: on Android, no timer runs if the user leaves the app right after pressing "Save".
				deleteDraft();
				// Removed once more, since a form that is reset after its save stores its values again.
				setTimeout(() => {
					deleteDraft();
					setIsDeleteInProgress(false);
				}, 0);
			},
		};
	}, [key, accountId, userId, customId, isWritingSuspended, setIsDeleteInProgress]);
}

const deleteFunctions = { deleteOrphanedKeys, deleteStaleValues };

export const useLocalCacheDelete = () => deleteFunctions;
