import type { ReactNode } from "react";
import { Keyboard, Pressable } from "react-native";
import { useTessalineTheme } from "../theme";
import { useIsScreenReaderEnabled } from "./screenReader";

interface SelectPressableProps {
	children?: ReactNode;
	onPress: () => void;
}

/** The touch area of fields that open a picker. With a screen reader on, the field itself is pressed. */
export function SelectPressable({ children, onPress }: SelectPressableProps) {
	const { tokens } = useTessalineTheme();
	if (useIsScreenReaderEnabled()) return children;
	return (
		<Pressable
			onPressIn={Keyboard.dismiss}
			onPress={onPress}
			style={({ pressed }) => pressed && { opacity: tokens["opacity-pressed"] }}
		>
			{children}
		</Pressable>
	);
}
