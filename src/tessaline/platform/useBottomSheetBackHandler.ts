import { type RefObject, useCallback, useEffect, useRef } from "react";
import { BackHandler, type NativeEventSubscription } from "react-native";

/** While a sheet is open, Android's back button closes it instead of leaving the screen. */
export function useBottomSheetBackHandler(sheet: RefObject<{ close(): void } | null>) {
	const subscription = useRef<NativeEventSubscription>(undefined);
	const stop = useCallback(() => {
		subscription.current?.remove();
		subscription.current = undefined;
	}, []);
	useEffect(() => stop, [stop]);

	/** A position below 0 means that the sheet is closed. */
	const handleSheetPositionChange = (position: number) => {
		if (position < 0) stop();
		else
			subscription.current ??= BackHandler.addEventListener("hardwareBackPress", () => {
				sheet.current?.close();
				return true;
			});
	};
	return { handleSheetPositionChange };
}
