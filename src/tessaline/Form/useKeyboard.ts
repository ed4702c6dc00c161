import { useEffect, useState } from "react";
import { Keyboard } from "react-native";
import { useLatest } from "@/utils/useLatest";

const hiddenKeyboard = { keyboardHeight: 0, keyboardScreenY: 0 };

/** The keyboard's height and the position of its upper edge; both are 0 while it is hidden. */
export function useKeyboard(onHide: () => void) {
	const [keyboard, setKeyboard] = useState(hiddenKeyboard);
	const latestOnHide = useLatest(onHide);
	useEffect(() => {
		const listeners = [
			Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) =>
				setKeyboard({
					keyboardHeight: endCoordinates.height,
					keyboardScreenY: endCoordinates.screenY,
				}),
			),
			Keyboard.addListener("keyboardDidHide", () => {
				latestOnHide.current();
				setKeyboard(hiddenKeyboard);
			}),
		];
		return () => {
			for (const listener of listeners) listener.remove();
		};
	}, []);
	return keyboard;
}
