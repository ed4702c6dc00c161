import type { NoteType } from "@/components/NoteList";
import {
	KEY_PREFIX,
	LocalCacheKeys,
	storage,
	storeOptional,
	userStorageKey,
} from "@/utils/storage";
import type { NoteLinks } from "../utils/noteMutations";

const getStorageKey = (noteType: NoteType) =>
	userStorageKey(KEY_PREFIX, [noteType, LocalCacheKeys.NOTE_LINKS]);

const linkPreferences = {
	setNoteLinkPreferences({
		noteType,
		workObjectLinks,
	}: {
		noteType: NoteType;
		workObjectLinks: NoteLinks & { __typename?: string };
	}): void {
		const { __typename, ...links } = workObjectLinks;
		storeOptional(getStorageKey(noteType), links);
	},
	getNoteLinkPreferences: (noteType: NoteType) =>
		storage.readObject<NoteLinks>(getStorageKey(noteType)),
};

/** The related work with which the last note of each type was shared: the default for the next one. */
export const useNoteLinkLocalStorage = () => linkPreferences;
