import { type Ref, useLayoutEffect, useRef } from "react";
import type { ViewInstance } from "react-native";

/**
 * A disabled button would lose the focus, and keyboard users would start at the top of the page again. So a loading
 * button is only announced as disabled, and ignores presses itself.
 */
export function useBusyButton(isBusy: boolean): { disabled: boolean; ref?: Ref<ViewInstance> } {
	const buttonRef = useRef<ViewInstance>(null);
	useLayoutEffect(() => {
		const button = buttonRef.current as unknown as HTMLButtonElement;
		if (!isBusy) return;
		button.ariaDisabled = "true";
		return () => {
			if (!button.disabled) button.ariaDisabled = null;
		};
	}, [isBusy]);
	return { disabled: false, ref: buttonRef };
}
