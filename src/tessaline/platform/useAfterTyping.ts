import { useRef } from "react";
import type { TextInputInstance } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { finishTyping } from "./finishTyping";

/**
 * For buttons outside a `Form` that save or send what was typed: calls the newest `action` once the text is complete. It
 * gets the field, if that was left for it.
 */
export function useAfterTyping(action: (field?: TextInputInstance) => void): () => void {
	const latestActionRef = useLatest(action);
	const isFinishingRef = useRef(false);
	return () => {
		// A second press comes while the first one waits.
		if (isFinishingRef.current) return;
		const finishing = finishTyping();
		if (!finishing) return action();
		isFinishingRef.current = true;
		void finishing.then((field) => {
			isFinishingRef.current = false;
			latestActionRef.current(field);
		});
	};
}
