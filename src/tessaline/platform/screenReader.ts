import { useEffect, useState } from "react";
import { AccessibilityInfo, type ViewInstance } from "react-native";

export const focusScreenReader = (view: ViewInstance): void =>
	AccessibilityInfo.sendAccessibilityEvent(view, "focus");

/** Whether the phone's screen reader is on. Updates when the user switches it. */
export function useIsScreenReaderEnabled(): boolean {
	const [isEnabled, setIsEnabled] = useState(false);
	useEffect(() => {
		let isMounted = true;
		void AccessibilityInfo.isScreenReaderEnabled().then((enabled) => {
			if (isMounted) setIsEnabled(enabled);
		});
		const listener = AccessibilityInfo.addEventListener("screenReaderChanged", setIsEnabled);
		return () => {
			isMounted = false;
			listener.remove();
		};
	}, []);
	return isEnabled;
}
