import { useNavigation } from "@react-navigation/native";
import { type RefObject, useCallback, useEffect, useRef } from "react";
import type { ScrollView } from "react-native";

/**
 * What comes next stands at the top of a record. Whoever comes back to one whose status has changed meanwhile finds
 * it there, also when that is only known a moment later; but nothing moves once he has touched the screen. Answers
 * what has to hear of touches.
 */
export function useTopOfNewStatus(
	scrollView: RefObject<ScrollView | null>,
	status: string | undefined,
): () => void {
	const navigation = useNavigation();
	const known = useRef(status);
	const isTouched = useRef(true);
	const isDue = useRef(false);

	const show = useCallback(() => {
		// One that is covered can't be scrolled in a browser.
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
