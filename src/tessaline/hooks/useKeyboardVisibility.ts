import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

const hiddenKeyboard = { isKeyboardVisible: false, keyboardHeight: 0 };

export function useKeyboardVisibility() {
	const [keyboard, setKeyboard] = useState(hiddenKeyboard);
	useEffect(() => {
		const subscriptions = [
			Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) =>
				setKeyboard({ isKeyboardVisible: true, keyboardHeight: endCoordinates.height }),
			),
			Keyboard.addListener("keyboardDidHide", () => setKeyboard(hiddenKeyboard)),
		];
		return () => {
			for (const event of subscriptions) event.remove();
		};
	}, []);
	return keyboard;
}
