import {
	KEY_PREFIX,
	LocalCacheKeys,
	storage,
	storeOptional,
	userStorageKey,
} from "@/utils/storage";

export const getUnsentTextKey = (conversationId: string): string =>
	userStorageKey(KEY_PREFIX, [conversationId, LocalCacheKeys.UNSENT_TEXT]);

export const readUnsentText = (conversationId: string): string =>
	storage.readString(getUnsentTextKey(conversationId)) ?? "";

function writeUnsentText(conversationId: string, text: string): void {
	const key = getUnsentTextKey(conversationId);
	if (text) storeOptional(key, text);
	else storage.remove(key);
}

/** Makes a text that couldn't be sent the unsent one, unless the user has begun another. Returns whether it did. */
export function restoreUnsentText(conversationId: string, text: string): boolean {
	if (readUnsentText(conversationId)) return false;
	writeUnsentText(conversationId, text);
	return true;
}

interface UnsentTextMove {
	fromId: string;
	toId: string;
	/** The text that was already there before the user typed. It stays. */
	earlierText: string;
}

/** Moves what the user has typed in one conversation to the end of another's unsent text. */
export function moveUnsentText({ fromId, toId, earlierText }: UnsentTextMove): void {
	const text = readUnsentText(fromId);
	const hasEarlierText = text.startsWith(earlierText);
	const typedText = hasEarlierText ? text.slice(earlierText.length).trim() : text.trim();
	if (!typedText) return;
	const existingText = readUnsentText(toId);
	writeUnsentText(toId, existingText ? `${existingText}\n${typedText}` : typedText);
	writeUnsentText(fromId, hasEarlierText ? earlierText : "");
}
