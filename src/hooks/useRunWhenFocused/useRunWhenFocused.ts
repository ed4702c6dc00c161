import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";

/**
 * Delays a change of screens after a request until the calling screen is focused, so that no screen opened over it is
 * closed or covered. If the calling screen was closed, `changeScreen` is never called.
 */
export function useRunWhenFocused(): (changeScreen: () => void) => void {
	const navigation = useNavigation();
	return useCallback(
		(changeScreen) => {
			if (navigation.isFocused()) return changeScreen();
			const removeListener = navigation.addListener("focus", () => {
				removeListener();
				changeScreen();
			});
		},
		[navigation],
	);
}
