import type { ShowClearOptions } from "./types";

/** Whether a field shows its clear button. Only if it has a value and can be edited. */
export const useShowClear = ({
	clearable,
	focused,
	hasValue,
	disabled,
}: ShowClearOptions): boolean =>
	hasValue && !disabled && (clearable === "always" || (clearable === "while-editing" && focused));
