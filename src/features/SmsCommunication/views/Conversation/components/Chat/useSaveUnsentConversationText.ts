import { useCallback, useEffect, useState } from "react";
import { useDebouncedCallback } from "use-debounce";
import { useAppState } from "@/utils/appState";
import { remember, storage } from "@/utils/storage";

const PAUSE = 300;

/** What somebody has begun to write; it is there again when he returns. */
export function useSaveUnsentConversationText(conversationId: string, initialText = "") {
	const key = `conversation_${conversationId}`;
	const [cachedText, setText] = useState(() => initialText || (storage.readString(key) ?? ""));
	const write = useDebouncedCallback((text: string) => remember(key, text), PAUSE);
	useEffect(() => () => void write.flush(), [write]);
	// An Android behind another app runs no timer any more, and may be ended there.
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
