import LottieView, { type AnimationObject } from "lottie-react-native";
import { useEffect, useState } from "react";
import { AccessibilityInfo, View } from "react-native";
import type { AnimationProps } from "./types";

/** Plays once and stops at the last frame. With reduced motion only that frame is shown. */
export function Animation({ source, size, testID }: AnimationProps) {
	const [isCalm, setIsCalm] = useState<boolean>();
	useEffect(() => {
		AccessibilityInfo.isReduceMotionEnabled().then(setIsCalm, () => setIsCalm(false));
	}, []);
	const room = { width: size, height: size };
	return (
		<View
			testID={testID}
			style={room}
			accessibilityElementsHidden
			importantForAccessibility="no-hide-descendants"
		>
			{isCalm === undefined ? null : (
				<LottieView
					source={source as AnimationObject}
					autoPlay={!isCalm}
					progress={isCalm ? 1 : undefined}
					loop={false}
					style={room}
				/>
			)}
		</View>
	);
}
