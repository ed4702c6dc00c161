import { useEffect, useRef, useState } from "react";
import { Animated, Easing, Platform, View } from "react-native";
import { Icon } from "../Icon";
import { PressableRow } from "../PressableRow";
import { prefersReducedMotion } from "../platform/prefersReducedMotion";
import { scaleLength } from "../platform/scaleLength";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import type { DisclosureProps } from "./types";

/** The Bézier curve of both animations. */
export const EASE_CUBIC_IN_OUT = [0.645, 0.045, 0.355, 1] as const;
const easing = Easing.bezier(...EASE_CUBIC_IN_OUT);

const toRotation = (arrowTurn: Animated.Value) =>
	arrowTurn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "-180deg"] });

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
	const animatedHeight = useRef(new Animated.Value(0)).current;
	/** The arrow's rotation: 0 points up, 1 down. */
	const arrowTurn = useRef(new Animated.Value(0)).current;
	// Hides the collapsed content from keyboards and screen readers too.
	const [isFullyClosed, setIsFullyClosed] = useState(!open);
	if (open && isFullyClosed) setIsFullyClosed(false);

	const duration = animationDuration ?? tokens["timing-slowest"];
	useEffect(() => {
		const animate = (value: Animated.Value, toValue: number, useNativeDriver: boolean) =>
			Animated.timing(value, {
				toValue,
				duration: prefersReducedMotion() ? 0 : duration,
				easing,
				useNativeDriver,
			});
		animate(arrowTurn, open ? 0 : 1, Platform.OS !== "web").start();
		animate(animatedHeight, open ? contentHeight : 0, false).start(({ finished }) => {
			if (finished && !open) setIsFullyClosed(true);
		});
	}, [open, contentHeight, duration, animatedHeight, arrowTurn]);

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
					<Animated.View style={[styles.arrow, { transform: [{ rotate: toRotation(arrowTurn) }] }]}>
						<Icon name="arrowUp" color="grey" />
					</Animated.View>
				)}
			</PressableRow>
			<Animated.View
				style={[styles.clippedContent, { height: animatedHeight }, isFullyClosed && styles.hidden]}
			>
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
	clippedContent: { overflow: Platform.OS === "web" ? ("clip" as "hidden") : "hidden" },
	hidden: { display: "none" },
	// Absolute, so that the content keeps its height during the animation.
	content: {
		position: "absolute",
		top: 0,
		left: 0,
		right: 0,
		paddingTop: tokens["space-small"],
	},
}));
