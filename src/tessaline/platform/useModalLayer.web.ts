import { type RefObject, useLayoutEffect } from "react";
import type { ViewInstance } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { isFrontLayer, pushLayer } from "./modalLayers";

/** For an element above the whole page: nothing behind it is accessible, and Escape dismisses it. */
export function useModalLayer(
	layerRef: RefObject<ViewInstance | null>,
	onDismiss: () => void,
): void {
	const latestOnDismissRef = useLatest(onDismiss);
	useLayoutEffect(() => {
		const element = layerRef.current as unknown as HTMLElement;
		const removeLayer = pushLayer(element);
		element.tabIndex = -1;
		element.style.outline = "none";
		if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
		const handleKey = (event: KeyboardEvent) => {
			if (event.key !== "Escape" || event.defaultPrevented || !isFrontLayer(element)) return;
			event.preventDefault();
			latestOnDismissRef.current();
		};
		// Key events inside the layer are handled here. The page receives them after a focused element was removed.
		element.addEventListener("keydown", handleKey);
		document.addEventListener("keydown", handleKey);
		return () => {
			document.removeEventListener("keydown", handleKey);
			removeLayer();
		};
	}, [layerRef]);
}
