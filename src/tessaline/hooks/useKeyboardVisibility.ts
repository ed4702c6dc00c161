import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

const hidden = { isKeyboardVisible: false, keyboardHeight: 0 };

export function useKeyboardVisibility() {
	const [keyboard, setKeyboard] = useState(hidden);
	useEffect(() => {
		const events = [
			Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) =>
				setKeyboard({ isKeyboardVisible: true, keyboardHeight: endCoordinates.height }),
			),
			Keyboard.addListener("keyboardDidHide", () => setKeyboard(hidden)),
		];
		return () => {
			for (const event of events) event.remove();
		};
	}, []);
	return keyboard;
}
