import { type RefObject, useEffect } from "react";
import { BackHandler, type ViewInstance } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { enterModal } from "./modalFocus";

/** For an element above the whole screen: the back button dismisses it. */
export function useFrontLayer(_layer: RefObject<ViewInstance | null>, onDismiss: () => void): void {
	const latest = useLatest(onDismiss);
	useEffect(() => enterModal(() => undefined, undefined, 0), []);
	useEffect(() => {
		const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
			latest.current();
			return true;
		});
		return () => subscription.remove();
	}, []);
}
