import { type KeyboardEvent, useRef } from "react";
import type { PressAndHold } from "./pressAndHold.types";

const holdTime = 450;

/** In browsers, texts support neither a long press nor the Enter key, so both are added here. */
export function usePressAndHold({ onPress, onLongPress }: PressAndHold): PressAndHold {
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
	const wasHeld = useRef(false);
	const release = () => clearTimeout(timer.current);
	const presses = {
		tabIndex: 0,
		onPress: () => {
			if (!wasHeld.current) onPress?.();
			wasHeld.current = false;
		},
		onKeyDown: (event: KeyboardEvent) => {
			if (event.key === "Enter") onPress?.();
		},
		onPointerDown: () => {
			wasHeld.current = false;
			timer.current = setTimeout(() => {
				wasHeld.current = true;
				onLongPress?.();
			}, holdTime);
		},
		onPointerUp: release,
		onPointerLeave: release,
		onPointerCancel: release,
	};
	return presses;
}
