import { useCallback, useEffect, useState } from "react";
import { useDebouncedCallback } from "use-debounce";
import { useAppState } from "@/utils/appState";
import { remember, storage } from "@/utils/storage";

const PAUSE = 300;

/** The unsent text of a conversation, restored when the user returns. */
export function useSaveUnsentConversationText(conversationId: string, initialText = "") {
	const key = `conversation_${conversationId}`;
	const [cachedText, setText] = useState(() => initialText || (storage.readString(key) ?? ""));
	const write = useDebouncedCallback((text: string) => remember(key, text), PAUSE);
	useEffect(() => () => void write.flush(), [write]);
	// In the background, Android stops timers and may end the app.
	useAppState(() => void write.flush());

	const clearTextCache = useCallback(() => {
		setText("");
		write.cancel();
		storage.remove(key);
	}, [write, key]);
	const setTextCache = (text: string) => {
		if (!text) return clearTextCache();
		setText(text);
		write(text);
	};
	return { cachedText, setTextCache, clearTextCache };
}
