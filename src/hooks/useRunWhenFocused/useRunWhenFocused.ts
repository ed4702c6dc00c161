import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";

/**
 * Delays a change of screens after an answer until the calling screen is focused, so that no screen opened over it is
 * closed or covered. If the calling screen was closed, `goOn` is never called.
 */
export function useRunWhenFocused(): (goOn: () => void) => void {
	const navigation = useNavigation();
	return useCallback(
		(goOn) => {
			if (navigation.isFocused()) return goOn();
			const stop = navigation.addListener("focus", () => {
				stop();
				goOn();
			});
		},
		[navigation],
	);
}
