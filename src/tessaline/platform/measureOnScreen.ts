import type { MeasureInWindowOnSuccessCallback, View } from "react-native";

/** Where something stands on the whole screen: `measureInWindow` leaves out the height of Android's upper bar. */
export const measureOnScreen = (
	view: View | null,
	onMeasured: MeasureInWindowOnSuccessCallback,
): void =>
	view?.measure((_x, _y, width, height, pageX, pageY) => onMeasured(pageX, pageY, width, height));
