import type { PressableProps } from "react-native";

/** The space bar turns switches and boxes over; without this, it would scroll the page. */
export const pressWithSpace = (press: () => void): PressableProps =>
	({
		onKeyDown: (event: KeyboardEvent) => {
			if (event.key !== " ") return;
			event.preventDefault();
			press();
		},
	}) as object;
