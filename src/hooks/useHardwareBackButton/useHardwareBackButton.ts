import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { BackHandler } from "react-native";
import { navigateBack } from "@/navigation/routes";
import { useLatest } from "@/utils/useLatest";

/**
 * Takes Android's back button while the screen is open, so that it never closes the app: it calls
 * `onBack`, or goes back one screen. An empty function disables it.
 */
export function useHardwareBackButton(onBack: () => void = navigateBack): void {
	const latest = useLatest(onBack);
	useFocusEffect(
		useCallback(() => {
			// Once a visit: whoever asks last is heard first, and a sheet over the screen has to stay before it.
			const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
				latest.current();
				return true;
			});
			return () => subscription.remove();
		}, []),
	);
}
