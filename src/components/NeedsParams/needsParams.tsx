import { useRoute } from "@react-navigation/native";
import { type ComponentType, useEffect } from "react";
import { navigateAwayFromError, navigateBack, navigationRef } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";

/**
 * For a screen that is nothing without what it was opened for, such as a message without its quote: an
 * address typed by hand, or a page that is loaded again, leads back. Of a list of names one is enough.
 */
export function needsParams(
	names: readonly (string | readonly string[])[],
	Screen: ComponentType,
): ComponentType {
	return function ScreenWithParams() {
		const params = useRoute().params as Record<string, unknown> | undefined;
		const { user } = useUserContext();
		const isComplete = names.every((name) =>
			[name].flat().some((one) => params?.[one] !== undefined),
		);
		useEffect(() => {
			if (isComplete) return;
			if (navigationRef.current?.canGoBack()) navigateBack();
			else navigateAwayFromError(user.admin);
		}, [isComplete, user.admin]);
		return isComplete ? <Screen /> : null;
	};
}
