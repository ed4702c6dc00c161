import { useEffect, useRef } from "react";
import { Animated, Platform } from "react-native";
import { startUnlessMotionReduced, Text } from "@/tessaline";

const FAINT_OPACITY = 0.4;

/** A blinking mark below an answer that is still being written. */
export function PartialResponseIndicator() {
	const opacity = useRef(new Animated.Value(FAINT_OPACITY)).current;
	useEffect(() => {
		const fade = (toValue: number) =>
			Animated.timing(opacity, {
				toValue,
				duration: 600,
				useNativeDriver: Platform.OS !== "web",
				// Otherwise the list would render no further rows until the answer is complete.
				isInteraction: false,
			});
		return startUnlessMotionReduced(
			Animated.loop(Animated.sequence([fade(1), fade(FAINT_OPACITY)])),
		);
	}, [opacity]);
	return (
		<Animated.View testID="PARTIAL_RESPONSE_INDICATOR" style={{ opacity }}>
			<Text emphasis="strong" hideFromScreenReader>
				...
			</Text>
		</Animated.View>
	);
}
