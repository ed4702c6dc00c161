import { AccessibilityInfo } from "react-native";

let wanted = false;
AccessibilityInfo.isReduceMotionEnabled().then((isWanted) => {
	wanted = isWanted;
});
AccessibilityInfo.addEventListener("reduceMotionChanged", (isWanted) => {
	wanted = isWanted;
});

/** Whether the person asked the phone for less movement. */
export const prefersLessMotion = (): boolean => wanted;
