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

const steps = { increment: 1, decrement: -1 } as const;
const keys: Record<string, 1 | -1 | undefined> = { ArrowRight: 1, ArrowLeft: -1 };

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
	const left = useRef(0);
	const ratioAt = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
		Math.min(Math.max((pageX - left.current) / (width || 1), 0), 1);
	const keyboard = {
		tabIndex: 0,
		onKeyDown: ({ key }: { key: string }) => keys[key] && onStep(keys[key]),
	} as object;
	return (
		<View
			{...keyboard}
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
				onStep(steps[actionName as keyof typeof steps])
			}
			style={styles.touch}
			onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
			onStartShouldSetResponder={() => true}
			onMoveShouldSetResponder={() => true}
			onResponderTerminationRequest={() => false}
			onResponderGrant={(event) => {
				left.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
				onStart(ratioAt(event));
			}}
			onResponderMove={(event) => onMove(ratioAt(event))}
			onResponderRelease={(event) => onEnd(ratioAt(event))}
			onResponderTerminate={(event) => onEnd(ratioAt(event))}
		>
			<View style={styles.line}>
				<View style={[styles.played, { width: ratio * width }]} />
			</View>
			<View style={[styles.knob, { left: ratio * width - KNOB / 2 }]} />
		</View>
	);
}

const KNOB = 16;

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
		width: KNOB,
		height: KNOB,
		borderRadius: KNOB / 2,
		pointerEvents: "none",
		backgroundColor: tokens["color-interactive"],
	},
}));
