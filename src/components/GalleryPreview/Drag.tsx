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

/** The picture follows the finger without a detour through the script, which may be busy uploading. */
export function Drag({ x, y, onMoveDown, onEnd, children }: DragProps) {
	const followX = useMemo(
		() => Animated.event([{ nativeEvent: { translationX: x } }], { useNativeDriver: true }),
		[x],
	);
	const followY = useMemo(
		() =>
			Animated.event([{ nativeEvent: { translationY: y } }], {
				useNativeDriver: true,
				listener: ({ nativeEvent }: { nativeEvent: unknown }) =>
					onMoveDown((nativeEvent as { translationY: number }).translationY),
			}),
		[y, onMoveDown],
	);
	const endOf =
		(axis: "x" | "y") =>
		({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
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
				onHandlerStateChange={endOf("y")}
			>
				<Animated.View style={StyleSheet.absoluteFill}>
					<PanGestureHandler
						activeOffsetX={slack}
						failOffsetY={slack}
						onGestureEvent={followX}
						onHandlerStateChange={endOf("x")}
					>
						{/* The phone's own views hear only functions, and would end the app. */}
						<Animated.View style={StyleSheet.absoluteFill}>{children}</Animated.View>
					</PanGestureHandler>
				</Animated.View>
			</PanGestureHandler>
		</GestureHandlerRootView>
	);
}
