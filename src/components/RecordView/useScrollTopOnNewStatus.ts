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
	const known = useRef(status);
	const isTouched = useRef(true);
	const isDue = useRef(false);

	const show = useCallback(() => {
		// In a browser, a covered screen can't be scrolled.
		if (!isDue.current || !navigation.isFocused()) return;
		isDue.current = false;
		scrollView.current?.scrollTo({ y: 0, animated: false });
	}, [navigation, scrollView]);

	useEffect(() => {
		const stops = [
			navigation.addListener("blur", () => {
				isTouched.current = false;
			}),
			navigation.addListener("focus", show),
		];
		return () => {
			for (const stop of stops) stop();
		};
	}, [navigation, show]);
	useEffect(() => {
		isDue.current ||= !isTouched.current && known.current !== status;
		known.current = status;
		show();
	}, [status, show]);

	return useCallback(() => {
		isTouched.current = true;
	}, []);
}
