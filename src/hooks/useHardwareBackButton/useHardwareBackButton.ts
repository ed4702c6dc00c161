import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { BackHandler } from "react-native";
import { navigateBack } from "@/navigation/routes";
import { useLatest } from "@/utils/useLatest";

/**
 * Handles Android's back button while the screen is focused, so that it never closes the app: calls `onBack`, or goes
 * back one screen. An empty function disables the button.
 */
export function useHardwareBackButton(onBack: () => void = navigateBack): void {
	const onBackRef = useLatest(onBack);
	useFocusEffect(
		useCallback(() => {
			// Registered once per focus, so that the listener of a sheet above the screen is newer and called first.
			const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
				onBackRef.current();
				return true;
			});
			return () => subscription.remove();
		}, []),
	);
}
