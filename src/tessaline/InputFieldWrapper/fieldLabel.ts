import type { PlaceholderMode } from "./types";

/** A field's label is in the middle of the empty field. Once there is a value, it is small and above it, or hidden. */
export function getPlaceholderMode(hasValue: boolean, showMiniLabel: boolean): PlaceholderMode {
	if (!hasValue) return "normal";
	return showMiniLabel ? "mini" : "hidden";
}

export function getLabelColor(hasError: boolean, disabled = false) {
	if (hasError) return "error";
	return disabled ? "disabled" : "subdued";
}
