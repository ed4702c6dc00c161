import { Platform, type TextInputProps } from "react-native";

type Keyboard = TextInputProps["keyboardType"];

/** Only iOS uses the requested keyboard. In browsers, "numeric" would have no decimal separator. */
export const getNumberKeyboard = (requestedKeyboard?: Keyboard): Keyboard =>
	Platform.select<Keyboard>({
		ios: requestedKeyboard ?? "numbers-and-punctuation",
		web: "decimal-pad",
		default: "numeric",
	});
