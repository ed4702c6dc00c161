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
	{ token: "color-base-teal--600", offset: 0 },
	{ token: "color-base-teal--500", offset: 0.3 },
	{ token: "color-base-yellow--200", offset: 0.7 },
	{ token: "color-base-orange--500", offset: 0.85 },
	{ token: "color-base-orange--500", offset: 0.9 },
	{ token: "color-base-orange--600", offset: 0.95 },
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
					stops={gradientStops.map(({ token, offset }) => ({ color: tokens[token], offset }))}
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
