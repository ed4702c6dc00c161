import { type PropsWithChildren, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTessalineTheme } from "@/tessaline";
import { GradientBorder } from "./GradientBorder";

interface AIGradientContainerProps {
	/** Rotates the colours while the assistant listens or thinks. */
	animated?: boolean;
	borderWidth?: number;
	radius?: number;
}

const gradientStops = [
	["color-base-teal--600", 0],
	["color-base-teal--500", 0.3],
	["color-base-yellow--200", 0.7],
	["color-base-orange--500", 0.85],
	["color-base-orange--500", 0.9],
	["color-base-orange--600", 0.95],
] as const;

/** A glowing border: the gradient lies below the content and shows only at the edge. */
export function AIGradientContainer({
	animated = false,
	borderWidth = 2,
	radius = 16,
	children,
}: PropsWithChildren<AIGradientContainerProps>) {
	const { tokens } = useTessalineTheme();
	const [size, setSize] = useState({ width: 0, height: 0 });
	return (
		<View
			style={{ borderRadius: radius, overflow: "hidden", padding: borderWidth }}
			onLayout={({ nativeEvent: { layout } }) => {
				const { width, height } = layout;
				if (width !== size.width || height !== size.height) setSize({ width, height });
			}}
		>
			<View style={styles.colors}>
				<GradientBorder
					{...size}
					stops={gradientStops.map(([token, offset]) => ({ color: tokens[token], offset }))}
					animated={animated}
				/>
			</View>
			<View
				style={{
					borderRadius: Math.max(0, radius - borderWidth),
					overflow: "hidden",
					backgroundColor: tokens["color-surface"],
				}}
			>
				{children}
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	colors: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
