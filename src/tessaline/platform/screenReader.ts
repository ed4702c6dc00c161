import { useEffect, useState } from "react";
import { AccessibilityInfo, findNodeHandle, type View } from "react-native";

export function focusScreenReader(view: View): void {
	const node = findNodeHandle(view);
	if (node) AccessibilityInfo.setAccessibilityFocus(node);
}

/** Whether the phone's screen reader is on; it may be switched while the screen shows. */
export function useIsScreenReaderEnabled(): boolean {
	const [isEnabled, setIsEnabled] = useState(false);
	useEffect(() => {
		let isMounted = true;
		AccessibilityInfo.isScreenReaderEnabled().then((enabled) => {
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
