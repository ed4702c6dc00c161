import { type ReactNode, useEffect, useRef } from "react";
import { Animated, Easing, StyleSheet, type ViewStyle } from "react-native";
import { EASE_CUBIC_IN_OUT, useTessalineTheme } from "@/tessaline";

const easing = Easing.bezier(...EASE_CUBIC_IN_OUT);

interface Props {
	/** It cuts off what is higher; 0 folds it away. */
	height: number;
	children: ReactNode;
}

/** Moves quickly to its height. What is folded away keeps its state, but nobody can reach it. */
export function FoldingBox({ height, children }: Props) {
	const { tokens } = useTessalineTheme();
	const shown = useRef(new Animated.Value(height)).current;
	useEffect(() => {
		Animated.timing(shown, {
			toValue: height,
			duration: tokens["timing-quick"],
			easing,
			useNativeDriver: false,
		}).start();
	}, [shown, height, tokens]);
	const isFolded = height === 0;
	return (
		<Animated.View
			accessibilityElementsHidden={isFolded}
			importantForAccessibility={isFolded ? "no-hide-descendants" : "auto"}
			style={[styles.box, isFolded && styles.folded, { height: shown }]}
		>
			{children}
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	box: { overflow: "hidden" },
	// Browsers only: without it the keyboard would still find what is inside.
	folded: { visibility: "hidden" } as ViewStyle,
});
