import { type RefObject, useLayoutEffect, useRef } from "react";
import type { View } from "react-native";
import { isFrontLayer, pushLayer } from "./modalLayers";

/**
 * For what lies over the whole page: while it is there, nothing behind it can be reached, and Escape
 * dismisses it.
 */
export function useFrontLayer(layer: RefObject<View | null>, onDismiss: () => void): void {
	const latest = useRef(onDismiss);
	latest.current = onDismiss;
	useLayoutEffect(() => {
		const element = layer.current as unknown as HTMLElement;
		const takeAway = pushLayer(element);
		element.tabIndex = -1;
		element.style.outline = "none";
		if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
		const handleKey = (event: KeyboardEvent) => {
			if (event.key !== "Escape" || event.defaultPrevented || !isFrontLayer(element)) return;
			event.preventDefault();
			latest.current();
		};
		// Keys pressed inside don't leave the layer; the page gets them once a focused element is gone.
		element.addEventListener("keydown", handleKey);
		document.addEventListener("keydown", handleKey);
		return () => {
			document.removeEventListener("keydown", handleKey);
			takeAway();
		};
	}, [layer]);
}
