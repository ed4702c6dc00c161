import { useCallback, useEffect, useMemo, useState } from "react";
import { useDebouncedCallback } from "use-debounce";
import { useAppState } from "@/utils/appState";
import {
	KEY_PREFIX,
	LocalCacheKeys,
	onStorageChange,
	storage,
	storeOptional,
	userStorageKey,
} from "@/utils/storage";
import { useLatest } from "@/utils/useLatest";

const PAUSE = 300;

const keyOf = (conversationId: string) =>
	userStorageKey(KEY_PREFIX, [conversationId, LocalCacheKeys.UNSENT_TEXT]);
export const readUnsentText = (conversationId: string) =>
	storage.readString(keyOf(conversationId)) ?? "";
const keep = (conversationId: string, text: string) =>
	text ? storeOptional(keyOf(conversationId), text) : storage.remove(keyOf(conversationId));

/** Makes a text that couldn't be sent the unsent one, unless the user has begun another. Returns whether it did. */
export function returnToUnsent(conversationId: string, text: string): boolean {
	if (readUnsentText(conversationId)) return false;
	keep(conversationId, text);
	return true;
}

/** Moves unsent text to another conversation, except for the part that was there `before`. */
export function moveUnsentText(from: string, before: string, to: string): void {
	const text = readUnsentText(from);
	const isLonger = text.startsWith(before);
	const typed = (isLonger ? text.slice(before.length) : text).trim();
	if (!typed) return;
	keep(to, [readUnsentText(to), typed].filter(Boolean).join("\n"));
	keep(from, isLonger ? before : "");
}

/** The unsent text of a conversation, restored when the user returns. A ready-made text comes before it. */
export function useSaveUnsentConversationText(conversationId: string, readyMade = "") {
	// Not read again: after a logout, the last words are still written for their author.
	const key = useMemo(() => keyOf(conversationId), [conversationId]);
	const [cachedText, setText] = useState(() => readyMade || readUnsentText(conversationId));
	/** The unsent text that appears once the ready-made one is gone. */
	const [next, setNext] = useState(() => (readyMade ? readUnsentText(conversationId) : ""));
	const write = useDebouncedCallback((text: string) => storeOptional(key, text), PAUSE);
	useEffect(() => () => void write.flush(), [write]);
	// In the background, Android stops timers and may end the app.
	useAppState(() => void write.flush());
	// The conversation may be open a second time, above the client that was opened from it. A text that was sent there
	// must not look unsent here.
	const follow = useLatest(() => {
		if (!write.isPending()) (next ? setNext : setText)(readUnsentText(conversationId));
	});
	useEffect(() => onStorageChange(key, () => follow.current()), [key]);

	const clearTextCache = useCallback(() => {
		setText(next);
		setNext("");
		write.cancel();
		if (!next) storage.remove(key);
	}, [write, key, next]);
	const setTextCache = (text: string) => {
		if (!text) return clearTextCache();
		setText(text);
		if (!next) write(text);
	};
	return { cachedText, setTextCache, clearTextCache };
}
