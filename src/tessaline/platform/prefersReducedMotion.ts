import { AccessibilityInfo } from "react-native";

let isMotionReduced = false;
void AccessibilityInfo.isReduceMotionEnabled().then((isWanted) => {
	isMotionReduced = isWanted;
});
AccessibilityInfo.addEventListener("reduceMotionChanged", (isWanted) => {
	isMotionReduced = isWanted;
});

/** Whether the user has chosen reduced motion in the phone's settings. */
export const prefersReducedMotion = (): boolean => isMotionReduced;
