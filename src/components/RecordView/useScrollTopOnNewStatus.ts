import { useNavigation } from "@react-navigation/native";
import { type RefObject, useCallback, useEffect, useRef } from "react";
import type { ScrollViewInstance } from "react-native";

/**
 * Scrolls a record to the top, where its next step is, if its status has changed since the user left the
 * screen. The new status may arrive a moment later, but nothing moves once the user has touched the screen.
 * Returns the handler for touches.
 */
export function useScrollTopOnNewStatus(
	scrollView: RefObject<ScrollViewInstance | null>,
	status: string | undefined,
): () => void {
	const navigation = useNavigation();
	const previousStatus = useRef(status);
	const isTouchedSinceReturn = useRef(true);
	const isScrollDue = useRef(false);

	const scrollIfDue = useCallback(() => {
		// In a browser, a covered screen can't be scrolled.
		if (!isScrollDue.current || !navigation.isFocused()) return;
		isScrollDue.current = false;
		scrollView.current?.scrollTo({ y: 0, animated: false });
	}, [navigation, scrollView]);

	useEffect(() => {
		const unsubscribers = [
			navigation.addListener("blur", () => {
				isTouchedSinceReturn.current = false;
			}),
			navigation.addListener("focus", scrollIfDue),
		];
		return () => {
			for (const unsubscribe of unsubscribers) unsubscribe();
		};
	}, [navigation, scrollIfDue]);
	useEffect(() => {
		const hasNewStatus = previousStatus.current !== status;
		if (hasNewStatus && !isTouchedSinceReturn.current) isScrollDue.current = true;
		previousStatus.current = status;
		scrollIfDue();
	}, [status, scrollIfDue]);

	return useCallback(() => {
		isTouchedSinceReturn.current = true;
	}, []);
}
