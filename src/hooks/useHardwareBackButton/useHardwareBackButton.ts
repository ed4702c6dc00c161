import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { BackHandler } from "react-native";
import { navigateBack } from "@/navigation/routes";

/**
 * Takes Android's back button while the screen is open, so that it never closes the app: it calls
 * `onBack`, or goes back one screen. An empty function disables it.
 */
export function useHardwareBackButton(onBack: () => void = navigateBack): void {
	useFocusEffect(
		useCallback(() => {
			const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
				onBack();
				return true;
			});
			return () => subscription.remove();
		}, [onBack]),
	);
}
