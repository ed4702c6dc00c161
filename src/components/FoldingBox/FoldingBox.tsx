import { type ReactNode, useEffect, useRef } from "react";
import { Animated, Easing, StyleSheet, type ViewStyle } from "react-native";
import { EASE_CUBIC_IN_OUT, useTessalineTheme } from "@/tessaline";

const easing = Easing.bezier(...EASE_CUBIC_IN_OUT);

interface Props {
	/** Higher content is cut off; 0 hides it. */
	height: number;
	children: ReactNode;
}

/** Animates to its height. Hidden content keeps its state, but can't be reached. */
export function FoldingBox({ height, children }: Props) {
	const { tokens } = useTessalineTheme();
	const animatedHeight = useRef(new Animated.Value(height)).current;
	useEffect(() => {
		Animated.timing(animatedHeight, {
			toValue: height,
			duration: tokens["timing-quick"],
			easing,
			useNativeDriver: false,
		}).start();
	}, [animatedHeight, height, tokens]);
	const isFolded = height === 0;
	return (
		<Animated.View
			accessibilityElementsHidden={isFolded}
			importantForAccessibility={isFolded ? "no-hide-descendants" : "auto"}
			style={[styles.box, isFolded && styles.folded, { height: animatedHeight }]}
		>
			{children}
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	box: { overflow: "hidden" },
	// For browsers, whose keyboard would otherwise still reach the content.
	folded: { visibility: "hidden" } as ViewStyle,
});
