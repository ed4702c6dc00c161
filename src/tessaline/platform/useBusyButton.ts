import type { Ref } from "react";
import type { ViewInstance } from "react-native";

/** On phones a loading button can be disabled: the screen reader's focus stays on it. */
export const useBusyButton = (isBusy: boolean): { disabled: boolean; ref?: Ref<ViewInstance> } => ({
	disabled: isBusy,
});
