import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { screenPrivacy } from "@/platform/screenPrivacy";

/**
 * For screens that show bank account numbers, card numbers or PINs. While such a screen is focused, screenshots are
 * blocked and the app switcher hides it.
 */
export function usePrivateScreen(): void {
	// A sheet above all screens has no navigation; it counts as focused while it is mounted.
	const navigation = useContext(NavigationContext);
	useEffect(() => {
		if (!navigation) return screenPrivacy.hide();
		let unhide: (() => void) | undefined;
		const hide = () => {
			unhide ??= screenPrivacy.hide();
		};
		const stopHiding = () => {
			unhide?.();
			unhide = undefined;
		};
		if (navigation.isFocused()) hide();
		const removeFocusListener = navigation.addListener("focus", hide);
		const removeBlurListener = navigation.addListener("blur", stopHiding);
		return () => {
			removeFocusListener();
			removeBlurListener();
			stopHiding();
		};
	}, [navigation]);
}
