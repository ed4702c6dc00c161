import type { MeasureInWindowOnSuccessCallback, ViewInstance } from "react-native";

/** The position on the whole screen. Unlike `measureInWindow`, this includes the height of Android's status bar. */
export const measureOnScreen = (
	view: ViewInstance | null,
	onMeasured: MeasureInWindowOnSuccessCallback,
): void =>
	view?.measure((_x, _y, width, height, pageX, pageY) => onMeasured(pageX, pageY, width, height));
