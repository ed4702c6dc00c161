import { useMemo } from "react";
import { Animated, StyleSheet } from "react-native";
import {
	GestureHandlerRootView,
	PanGestureHandler,
	type PanGestureHandlerStateChangeEvent,
	State,
} from "react-native-gesture-handler";
import type { DragProps } from "./Drag.types";

/** How far the finger moves before a drag begins, to either side. */
const dragStartOffsets: [number, number] = [-10, 10];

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
	const handleStateX = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
		const hasEnded = nativeEvent.oldState === State.ACTIVE;
		if (hasEnded) onEnd("x", nativeEvent.translationX, nativeEvent.velocityX);
	};
	const handleStateY = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
		// Not in `followY`: iPhones tell only the animation how far the finger has moved.
		if (nativeEvent.state === State.ACTIVE) onPull();
		const hasEnded = nativeEvent.oldState === State.ACTIVE;
		if (hasEnded) onEnd("y", nativeEvent.translationY, nativeEvent.velocityY);
	};
	return (
		<GestureHandlerRootView style={StyleSheet.absoluteFill}>
			<PanGestureHandler
				activeOffsetY={dragStartOffsets}
				failOffsetX={dragStartOffsets}
				onGestureEvent={followY}
				onHandlerStateChange={handleStateY}
			>
				<Animated.View style={StyleSheet.absoluteFill}>
					<PanGestureHandler
						activeOffsetX={dragStartOffsets}
						failOffsetY={dragStartOffsets}
						onGestureEvent={followX}
						onHandlerStateChange={handleStateX}
					>
						{/* An `Animated.View`: a plain native view accepts only functions as handlers, and would crash the app. */}
						<Animated.View style={StyleSheet.absoluteFill}>{children}</Animated.View>
					</PanGestureHandler>
				</Animated.View>
			</PanGestureHandler>
		</GestureHandlerRootView>
	);
}
