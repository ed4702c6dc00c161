import type { PressableProps } from "react-native";

/** Lets the space bar toggle switches and checkboxes. It would scroll the page otherwise. */
export const pressWithSpace = (press: () => void): PressableProps =>
	({
		onKeyDown: (event: KeyboardEvent) => {
			if (event.key !== " ") return;
			event.preventDefault();
			press();
		},
	}) as object;
