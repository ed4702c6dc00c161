import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";

/**
 * For opening another screen after an answer. The promise resolves once the calling screen is focused, and never if it
 * has been closed.
 */
export function useUntilInFront(): () => Promise<void> {
	const navigation = useNavigation();
	return useCallback(
		() =>
			new Promise((resolve) => {
				if (navigation.isFocused()) return resolve();
				const stop = navigation.addListener("focus", () => {
					stop();
					resolve();
				});
			}),
		[navigation],
	);
}
