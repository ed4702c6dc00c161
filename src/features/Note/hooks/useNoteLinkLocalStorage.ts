import type { NoteType } from "@/components/NoteList";
import { generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache";
import { remember, signedInOwner, storage } from "@/utils/storage";
import type { NoteLinks } from "../utils/noteMutations";

const keyOf = (noteType: NoteType) =>
	generateLocalCacheKey(LocalCacheKeys.NOTE_LINKS, { ...signedInOwner(), customId: noteType });

const preferences = {
	setNoteLinkPreferences({
		noteType,
		workObjectLinks,
	}: {
		noteType: NoteType;
		workObjectLinks: NoteLinks & { __typename?: string };
	}): void {
		const { __typename, ...links } = workObjectLinks;
		remember(keyOf(noteType), links);
	},
	getNoteLinkPreferences: (noteType: NoteType) => storage.readObject<NoteLinks>(keyOf(noteType)),
};

/** The related work with which the last note of each type was shared: the default for the next one. */
export const useNoteLinkLocalStorage = () => preferences;
