import type { NoteType } from "@/components/NoteList";
import {
	KEY_PREFIX,
	LocalCacheKeys,
	storage,
	storeOptional,
	userStorageKey,
} from "@/utils/storage";
import type { NoteLinks } from "../utils/noteMutations";

const keyOf = (noteType: NoteType) =>
	userStorageKey(KEY_PREFIX, [noteType, LocalCacheKeys.NOTE_LINKS]);

const preferences = {
	setNoteLinkPreferences({
		noteType,
		workObjectLinks,
	}: {
		noteType: NoteType;
		workObjectLinks: NoteLinks & { __typename?: string };
	}): void {
		const { __typename, ...links } = workObjectLinks;
		storeOptional(keyOf(noteType), links);
	},
	getNoteLinkPreferences: (noteType: NoteType) => storage.readObject<NoteLinks>(keyOf(noteType)),
};

/** The related work with which the last note of each type was shared: the default for the next one. */
export const useNoteLinkLocalStorage = () => preferences;
