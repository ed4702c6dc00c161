import type { PropsWithChildren } from "react";
import type { ViewProps } from "react-native";
import { KeyboardStickyView } from "react-native-keyboard-controller";
import { useInsets } from "./safeArea";

const KEYBOARD_SAVE_BUTTON_DISTANCE = 1;

/** A bar at the bottom edge that moves up with the keyboard. */
export function KeyboardBar(props: PropsWithChildren<ViewProps>) {
	const { bottom } = useInsets();
	return (
		<KeyboardStickyView offset={{ opened: bottom - KEYBOARD_SAVE_BUTTON_DISTANCE }} {...props} />
	);
}
