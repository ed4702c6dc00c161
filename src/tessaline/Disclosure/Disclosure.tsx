import { useEffect, useRef, useState } from "react";
import { Animated, Easing, Platform, View } from "react-native";
import { Icon } from "../Icon";
import { PressableRow } from "../PressableRow";
import { prefersLessMotion } from "../platform/prefersLessMotion";
import { scaleLength } from "../platform/scaleLength";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import type { DisclosureProps } from "./types";

/** The Bézier curve of both animations. */
export const EASE_CUBIC_IN_OUT = [0.645, 0.045, 0.355, 1] as const;
const easing = Easing.bezier(...EASE_CUBIC_IN_OUT);

/** A collapsible section. The caller keeps its state. */
export function Disclosure({
	header,
	content,
	open,
	onToggle,
	isEmpty = false,
	animationDuration,
}: DisclosureProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const [contentHeight, setContentHeight] = useState(0);
	const height = useRef(new Animated.Value(0)).current;
	/** The arrow's rotation: 0 points up, 1 down. */
	const turn = useRef(new Animated.Value(0)).current;
	// Hides the collapsed content from keyboards and screen readers too.
	const [isShut, setIsShut] = useState(!open);
	if (open && isShut) setIsShut(false);

	const duration = animationDuration ?? tokens["timing-slowest"];
	useEffect(() => {
		const move = (value: Animated.Value, toValue: number, useNativeDriver: boolean) =>
			Animated.timing(value, {
				toValue,
				duration: prefersLessMotion() ? 0 : duration,
				easing,
				useNativeDriver,
			});
		move(turn, open ? 0 : 1, Platform.OS !== "web").start();
		move(height, open ? contentHeight : 0, false).start(
			({ finished }) => finished && !open && setIsShut(true),
		);
	}, [open, contentHeight, duration, height, turn]);

	return (
		<View>
			<PressableRow
				onPress={onToggle}
				disabled={isEmpty}
				accessibilityState={{ expanded: open }}
				style={styles.header}
			>
				<View style={styles.headerContent}>{header}</View>
				{isEmpty ? null : (
					<Animated.View
						style={[
							styles.arrow,
							{
								transform: [
									{
										rotate: turn.interpolate({
											inputRange: [0, 1],
											outputRange: ["0deg", "-180deg"],
										}),
									},
								],
							},
						]}
					>
						<Icon name="arrowUp" color="grey" />
					</Animated.View>
				)}
			</PressableRow>
			<Animated.View style={[styles.clip, { height }, isShut && styles.shut]}>
				<View
					testID="content"
					style={styles.content}
					onLayout={({ nativeEvent }) => {
						if (nativeEvent.layout.height > 0) setContentHeight(nativeEvent.layout.height);
					}}
				>
					{content}
				</View>
			</Animated.View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	header: {
		flexDirection: "row",
		alignItems: "flex-start",
		justifyContent: "space-between",
		width: "100%",
		minHeight: 44,
		paddingVertical: tokens["space-small"],
	},
	headerContent: { flexShrink: 1 },
	arrow: { justifyContent: "center", height: scaleLength(tokens["space-large"]) },
	// With "hidden", browsers would scroll the content when an element in it gets the focus during the animation.
	clip: { overflow: Platform.OS === "web" ? ("clip" as "hidden") : "hidden" },
	shut: { display: "none" },
	// Absolute, so that the content keeps its height during the animation.
	content: {
		position: "absolute",
		top: 0,
		left: 0,
		right: 0,
		paddingTop: tokens["space-small"],
	},
}));
