import { type Ref, useLayoutEffect, useRef } from "react";
import type { View } from "react-native";

/**
 * A disabled button loses the focus, and whoever goes by keys would start at the top of the page again. A
 * busy one is only said to be disabled; it ignores the presses by itself.
 */
export function useBusyButton(isBusy: boolean): { disabled: boolean; ref?: Ref<View> } {
	const ref = useRef<View>(null);
	useLayoutEffect(() => {
		const button = ref.current as unknown as HTMLButtonElement;
		if (!isBusy) return;
		button.ariaDisabled = "true";
		return () => {
			if (!button.disabled) button.ariaDisabled = null;
		};
	}, [isBusy]);
	return { disabled: false, ref };
}
