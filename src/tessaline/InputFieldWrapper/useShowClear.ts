import type { ShowClearOptions } from "./types";

/** Whether a field shows its clear button. Only if it has a value and can be edited. */
export function useShowClear({
	clearable,
	focused,
	hasValue,
	disabled,
}: ShowClearOptions): boolean {
	if (!hasValue || disabled) return false;
	return clearable === "while-editing" ? focused : clearable === "always";
}
