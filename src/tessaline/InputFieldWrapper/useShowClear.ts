import type { ShowClearOptions } from "./types";

/** Whether a field offers to clear it: never without a value, and only where it may be changed. */
export const useShowClear = ({
	clearable,
	focused,
	hasValue,
	disabled,
}: ShowClearOptions): boolean =>
	hasValue && !disabled && (clearable === "always" || (clearable === "while-editing" && focused));
