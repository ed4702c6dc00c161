import { type RefObject, useCallback, useEffect, useRef } from "react";
import { BackHandler, type NativeEventSubscription } from "react-native";

/** While a sheet is open, Android's back button closes it instead of leaving the screen. */
export function useBottomSheetBackHandler(sheetRef: RefObject<{ close(): void } | null>) {
	const subscriptionRef = useRef<NativeEventSubscription>(undefined);
	const stopListening = useCallback(() => {
		subscriptionRef.current?.remove();
		subscriptionRef.current = undefined;
	}, []);
	useEffect(() => stopListening, [stopListening]);

	/** A position below 0 means that the sheet is closed. */
	const handleSheetPositionChange = (position: number) => {
		if (position < 0) return stopListening();
		subscriptionRef.current ??= BackHandler.addEventListener("hardwareBackPress", () => {
			sheetRef.current?.close();
			return true;
		});
	};
	return { handleSheetPositionChange };
}
