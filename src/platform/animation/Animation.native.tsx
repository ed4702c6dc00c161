/*
 * Draws a Lottie animation in a square that screen readers skip. The system's motion setting is
 * read once after mounting, and decides between playing and showing the end.
 */
import LottieView, { type AnimationObject } from "lottie-react-native";
import { useEffect, useState } from "react";
import { AccessibilityInfo, View } from "react-native";
import type { AnimationProps } from "./types";

/** Plays once and stops at the last frame. With reduced motion only that frame is shown. */
export function Animation({ source, size, testID }: AnimationProps) {
	// Undefined until the setting is known. Nothing is drawn until then, so no motion starts too
	// early. If the query fails, the animation plays.
	const [hasReducedMotion, setHasReducedMotion] = useState<boolean>();
	useEffect(() => {
		AccessibilityInfo.isReduceMotionEnabled().then(setHasReducedMotion, () =>
			setHasReducedMotion(false),
		);
	}, []);
	const dimensions = { width: size, height: size };
	return (
		<View
			testID={testID}
			style={dimensions}
			accessibilityElementsHidden
			importantForAccessibility="no-hide-descendants"
		>
			{hasReducedMotion === undefined ? null : (
				<LottieView
					source={source as AnimationObject}
					autoPlay={!hasReducedMotion}
					progress={hasReducedMotion ? 1 : undefined}
					loop={false}
					style={dimensions}
				/>
			)}
		</View>
	);
}
