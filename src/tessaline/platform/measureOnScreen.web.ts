import type { MeasureInWindowOnSuccessCallback, ViewInstance } from "react-native";

export const measureOnScreen = (
	view: ViewInstance | null,
	onMeasured: MeasureInWindowOnSuccessCallback,
): void => view?.measureInWindow(onMeasured);
