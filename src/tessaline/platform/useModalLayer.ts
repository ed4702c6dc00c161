import { type RefObject, useEffect } from "react";
import { BackHandler, type ViewInstance } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { focusOpenedLayer } from "./modalFocus";

/** For an element above the whole screen: the back button dismisses it. */
export function useModalLayer(_layer: RefObject<ViewInstance | null>, onDismiss: () => void): void {
	const latestOnDismissRef = useLatest(onDismiss);
	useEffect(() => focusOpenedLayer(() => undefined, undefined, 0), []);
	useEffect(() => {
		const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
			latestOnDismissRef.current();
			return true;
		});
		return () => subscription.remove();
	}, []);
}
