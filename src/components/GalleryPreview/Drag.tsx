import { useMemo } from "react";
import { Animated, StyleSheet } from "react-native";
import {
	GestureHandlerRootView,
	PanGestureHandler,
	type PanGestureHandlerStateChangeEvent,
	State,
} from "react-native-gesture-handler";
import type { DragProps } from "./Drag.types";

const slack: [number, number] = [-10, 10];

/** The picture follows the finger natively, since uploads may keep the JavaScript thread busy. */
export function Drag({ x, y, onPull, onEnd, children }: DragProps) {
	const followX = useMemo(
		() => Animated.event([{ nativeEvent: { translationX: x } }], { useNativeDriver: true }),
		[x],
	);
	const followY = useMemo(
		() => Animated.event([{ nativeEvent: { translationY: y } }], { useNativeDriver: true }),
		[y],
	);
	const followState =
		(axis: "x" | "y") =>
		({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
			// iPhones tell only the animation how far the finger has moved.
			if (axis === "y" && nativeEvent.state === State.ACTIVE) onPull();
			if (nativeEvent.oldState !== State.ACTIVE) return;
			if (axis === "x") onEnd(axis, nativeEvent.translationX, nativeEvent.velocityX);
			else onEnd(axis, nativeEvent.translationY, nativeEvent.velocityY);
		};
	return (
		<GestureHandlerRootView style={StyleSheet.absoluteFill}>
			<PanGestureHandler
				activeOffsetY={slack}
				failOffsetX={slack}
				onGestureEvent={followY}
				onHandlerStateChange={followState("y")}
			>
				<Animated.View style={StyleSheet.absoluteFill}>
					<PanGestureHandler
						activeOffsetX={slack}
						failOffsetY={slack}
						onGestureEvent={followX}
						onHandlerStateChange={followState("x")}
					>
						{/* An `Animated.View`: a plain native view accepts only functions as handlers, and would crash the app. */}
						<Animated.View style={StyleSheet.absoluteFill}>{children}</Animated.View>
					</PanGestureHandler>
				</Animated.View>
			</PanGestureHandler>
		</GestureHandlerRootView>
	);
}
