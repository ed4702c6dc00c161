import type { MeasureInWindowOnSuccessCallback, View } from "react-native";

export const measureOnScreen = (
	view: View | null,
	onMeasured: MeasureInWindowOnSuccessCallback,
): void => view?.measureInWindow(onMeasured);
