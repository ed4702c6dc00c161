import { type KeyboardEvent, useRef } from "react";
import type { PressHandlers } from "./usePressHandlers.types";

const LONG_PRESS_MS = 450;

/** In browsers, texts support neither a long press nor the Enter key, so both are added here. */
export function usePressHandlers({ onPress, onLongPress }: PressHandlers): PressHandlers {
	const timerRef = useRef<ReturnType<typeof setTimeout>>(undefined);
	const wasLongPressRef = useRef(false);
	const cancelLongPress = () => clearTimeout(timerRef.current);
	const webHandlers = {
		tabIndex: 0,
		onPress: () => {
			if (!wasLongPressRef.current) onPress?.();
			wasLongPressRef.current = false;
		},
		onKeyDown: (event: KeyboardEvent) => {
			if (event.key === "Enter") onPress?.();
		},
		onPointerDown: () => {
			wasLongPressRef.current = false;
			timerRef.current = setTimeout(() => {
				wasLongPressRef.current = true;
				onLongPress?.();
			}, LONG_PRESS_MS);
		},
		onPointerUp: cancelLongPress,
		onPointerLeave: cancelLongPress,
		onPointerCancel: cancelLongPress,
	};
	return webHandlers;
}
