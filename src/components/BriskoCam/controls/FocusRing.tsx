/*
 * Covers the picture with an invisible touch area. Pressing in stores the position, and the
 * completed press then reads it to draw a ring there and to ask the camera to focus. The ring
 * disappears after a fixed time, whether or not focusing worked.
 */
import { type RefObject, useEffect, useRef, useState } from "react";
import { type GestureResponderEvent, Pressable, StyleSheet, View } from "react-native";
import type { CameraHandle } from "@/platform/camera";
import { buildThemedStyles } from "@/tessaline";

const RING_VISIBLE_MS = 1500;
/**
 * Half of this is subtracted from the touch position to centre the ring: a tap at 120, 200 puts
 * its corner at 70, 150.
 */
const RING_SIZE = 100;

/** A tap focuses that part of the picture, and marks it. */
export function FocusRing({ cameraRef }: { cameraRef: RefObject<CameraHandle | null> }) {
	const styles = useStyles();
	const [point, setPoint] = useState<{ x: number; y: number }>();
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
	// Stops the timer on unmount, so that it doesn't set state afterwards.
	useEffect(() => () => clearTimeout(timer.current), []);

	/** Stored on touch, since a browser's click event lacks the position in the view. */
	const touchPosition = useRef({ x: 0, y: 0 });
	const rememberTouchPosition = ({
		nativeEvent: { locationX: x, locationY: y },
	}: GestureResponderEvent) => {
		touchPosition.current = { x, y };
	};
	const focusOnTouch = () => {
		const { x, y } = touchPosition.current;
		// Without this, the timer of an earlier tap would remove the new ring too soon.
		clearTimeout(timer.current);
		setPoint({ x, y });
		timer.current = setTimeout(() => setPoint(undefined), RING_VISIBLE_MS);
		// Some cameras can't focus on a point.
		cameraRef.current?.focus?.({ x, y }).catch(() => undefined);
	};
	return (
		<>
			<Pressable
				accessible={false}
				tabIndex={-1}
				style={StyleSheet.absoluteFill}
				onPressIn={rememberTouchPosition}
				onPress={focusOnTouch}
				testID="brisko-cam-focus"
			/>
			{point ? (
				<View
					testID="focus-ring"
					style={[styles.ring, { left: point.x - RING_SIZE / 2, top: point.y - RING_SIZE / 2 }]}
				/>
			) : null}
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	ring: {
		position: "absolute",
		width: RING_SIZE,
		height: RING_SIZE,
		borderWidth: tokens["border-thick"],
		borderColor: tokens["color-base-yellow--300"],
		borderRadius: tokens["radius-large"],
		pointerEvents: "none",
	},
}));
