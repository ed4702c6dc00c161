import type { Ref } from "react";
import type { View } from "react-native";

/** On phones a busy button can simply be disabled: the screen reader stays on it. */
export const useBusyButton = (isBusy: boolean): { disabled: boolean; ref?: Ref<View> } => ({
	disabled: isBusy,
});
