import { Platform, type TextInputProps } from "react-native";

type Keyboard = TextInputProps["keyboardType"];

/** Only iPhones follow the field's wish. In a browser "numeric" would bring keys without a decimal sign. */
export const numberKeyboard = (asked?: Keyboard): Keyboard =>
	Platform.select<Keyboard>({
		ios: asked ?? "numbers-and-punctuation",
		web: "decimal-pad",
		default: "numeric",
	});
