import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { screenPrivacy } from "@/platform/screenPrivacy";

/**
 * For what shows or takes the numbers of a bank account, a card or a PIN: as long as somebody looks at its screen, no
 * picture can be taken of it, and the list of open apps doesn't show it.
 */
export function usePrivateScreen(): void {
	// A sheet above all screens has none: it is in front for as long as it is there.
	const navigation = useContext(NavigationContext);
	useEffect(() => {
		if (!navigation) return screenPrivacy.hide();
		let show: (() => void) | undefined;
		const hide = () => {
			show ??= screenPrivacy.hide();
		};
		const end = () => {
			show?.();
			show = undefined;
		};
		if (navigation.isFocused()) hide();
		const stops = [navigation.addListener("focus", hide), navigation.addListener("blur", end)];
		return () => {
			for (const stop of stops) stop();
			end();
		};
	}, [navigation]);
}
