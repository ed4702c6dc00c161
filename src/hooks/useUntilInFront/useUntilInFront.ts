import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";

/**
 * For an answer that leads on to another screen. The promise settles once the calling screen is in front, and
 * never when it has been closed.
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
