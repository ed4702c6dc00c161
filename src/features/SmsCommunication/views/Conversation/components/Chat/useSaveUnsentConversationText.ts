import { useEffect, useMemo, useState } from "react";
import { useDebouncedCallback } from "use-debounce";
import { useAppState } from "@/utils/appState";
import { onStorageChange, storage, storeOptional } from "@/utils/storage";
import { useLatest } from "@/utils/useLatest";
import { getUnsentTextKey, readUnsentText } from "./unsentTexts";

const SAVE_DELAY_MS = 300;

/** The unsent text of a conversation, restored when the user returns. A template comes before it, and isn't stored. */
export function useSaveUnsentConversationText(conversationId: string, template = "") {
	// The key contains the user's id. After a logout, the last words are still written for their author.
	const key = useMemo(() => getUnsentTextKey(conversationId), [conversationId]);
	const [cachedText, setCachedText] = useState(() => template || readUnsentText(conversationId));
	/** The unsent text that appears once the template is sent or deleted. */
	const [textAfterTemplate, setTextAfterTemplate] = useState(() =>
		template ? readUnsentText(conversationId) : "",
	);

	const saveText = useDebouncedCallback((text: string) => storeOptional(key, text), SAVE_DELAY_MS);
	useEffect(() => () => void saveText.flush(), [saveText]);
	// In the background, Android stops timers and may end the app.
	useAppState(() => void saveText.flush());

	const updateFromStorage = () => {
		if (saveText.isPending()) return;
		const storedText = readUnsentText(conversationId);
		if (textAfterTemplate) setTextAfterTemplate(storedText);
		else setCachedText(storedText);
	};
	const latestUpdateFromStorageRef = useLatest(updateFromStorage);
	// The conversation may be open a second time, above the client that was opened from it. A text that was sent there
	// must not look unsent here.
	useEffect(() => onStorageChange(key, () => latestUpdateFromStorageRef.current()), [key]);

	function clearTextCache(): void {
		saveText.cancel();
		setCachedText(textAfterTemplate);
		setTextAfterTemplate("");
		if (!textAfterTemplate) storage.remove(key);
	}

	function setTextCache(text: string): void {
		if (!text) {
			clearTextCache();
			return;
		}
		setCachedText(text);
		if (!textAfterTemplate) saveText(text);
	}
	return { cachedText, setTextCache, clearTextCache };
}
