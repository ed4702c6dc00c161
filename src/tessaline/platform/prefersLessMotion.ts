import { AccessibilityInfo } from "react-native";

let wanted = false;
void AccessibilityInfo.isReduceMotionEnabled().then((isWanted) => {
	wanted = isWanted;
});
AccessibilityInfo.addEventListener("reduceMotionChanged", (isWanted) => {
	wanted = isWanted;
});

/** Whether the user has chosen reduced motion in the phone's settings. */
export const prefersLessMotion = (): boolean => wanted;
