import { useRef, useState } from "react";
import { type GestureResponderEvent, View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

interface SeekBarProps {
	/** From 0 to 1. */
	ratio: number;
	accessibilityLabel: string;
	accessibilityText: string;
	onStart: (ratio: number) => void;
	onMove: (ratio: number) => void;
	onEnd: (ratio: number) => void;
	/** Called for a small step, with a screen reader or the keyboard. */
	onStep: (direction: 1 | -1) => void;
}

const KNOB_SIZE_PX = 16;

const directionsByAction = { increment: 1, decrement: -1 } as const;
const directionsByKey: Record<string, 1 | -1 | undefined> = { ArrowRight: 1, ArrowLeft: -1 };

/** A player's progress bar: a tap or a drag seeks. */
export function SeekBar({
	ratio,
	accessibilityLabel,
	accessibilityText,
	onStart,
	onMove,
	onEnd,
	onStep,
}: SeekBarProps) {
	const styles = useStyles();
	const [width, setWidth] = useState(0);
	/** The bar's left edge on the screen, since a drag may leave the bar. */
	const leftEdgeRef = useRef(0);
	const getRatio = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
		Math.min(Math.max((pageX - leftEdgeRef.current) / (width || 1), 0), 1);
	// An object, since the types of React Native lack what only browsers have.
	const keyboardProps: object = {
		tabIndex: 0,
		onKeyDown({ key }: { key: string }) {
			const direction = directionsByKey[key];
			if (direction) onStep(direction);
		},
	};
	return (
		<View
			{...keyboardProps}
			accessible
			// iPhones know "slider" by this name only.
			accessibilityRole="adjustable"
			aria-label={accessibilityLabel}
			aria-valuemin={0}
			aria-valuemax={100}
			aria-valuenow={Math.round(ratio * 100)}
			aria-valuetext={accessibilityText}
			accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
			onAccessibilityAction={({ nativeEvent: { actionName } }) =>
				onStep(directionsByAction[actionName as keyof typeof directionsByAction])
			}
			style={styles.touch}
			onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
			onStartShouldSetResponder={() => true}
			onMoveShouldSetResponder={() => true}
			onResponderTerminationRequest={() => false}
			onResponderGrant={(event) => {
				leftEdgeRef.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
				onStart(getRatio(event));
			}}
			onResponderMove={(event) => onMove(getRatio(event))}
			onResponderRelease={(event) => onEnd(getRatio(event))}
			onResponderTerminate={(event) => onEnd(getRatio(event))}
		>
			<View style={styles.line}>
				<View style={[styles.played, { width: ratio * width }]} />
			</View>
			<View style={[styles.knob, { left: ratio * width - KNOB_SIZE_PX / 2 }]} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	touch: { flex: 1, height: 44, justifyContent: "center" },
	line: {
		height: 4,
		borderRadius: 2,
		overflow: "hidden",
		pointerEvents: "none",
		backgroundColor: tokens["color-disabled--secondary"],
	},
	played: { height: 4, backgroundColor: tokens["color-interactive"] },
	knob: {
		position: "absolute",
		width: KNOB_SIZE_PX,
		height: KNOB_SIZE_PX,
		borderRadius: KNOB_SIZE_PX / 2,
		pointerEvents: "none",
		backgroundColor: tokens["color-interactive"],
	},
}));
