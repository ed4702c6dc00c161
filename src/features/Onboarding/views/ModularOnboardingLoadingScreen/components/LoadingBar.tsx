/*
 * Draws the progress bar and sets the pace of the whole loading screen. Each value of
 * targetProgress, from 0 to PROGRESS_MAX, starts an animation and a timer of equal length; when
 * the timer ends, the next value is set and the effect runs again. On the way it switches the
 * message once, and after the last value it calls onComplete and sets no further timer.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Easing, Platform, View } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { LOADING_BAR_ANIMATION_TIME, MESSAGE_TOGGLE_POINT, PROGRESS_MAX } from "../timing";
import { useLoadingScreenTracking } from "../useLoadingScreenTracking";

/** The testimonial, which follows the welcome. */
const NEXT_MESSAGE_INDEX = 1;

interface Props {
	onComplete: () => void;
	setMessageIndex: (index: number) => void;
}

/** Fills in eleven steps. Timers drive them, not the animation: with reduced motion, time still passes. */
export function LoadingBar({ onComplete, setMessageIndex }: Props) {
	const styles = useStyles();
	const [targetProgress, setTargetProgress] = useState(0);
	// The width is unknown until the first layout, and the inner bar isn't drawn while it is 0;
	// otherwise it would stand at 0 and look full.
	const [trackWidth, setTrackWidth] = useState(0);
	const animatedProgress = useRef(new Animated.Value(0)).current;
	const { trackLoadingScreenTransition } = useLoadingScreenTracking();

	// Kept in a ref so that the timer calls the version from the latest render. Were the callbacks
	// dependencies of the effect instead, a parent render with new functions would restart the
	// running step.
	const latestEndStepRef = useLatest(() => {
		// Checked when the last value's own step is over, so there are PROGRESS_MAX + 1 steps: a
		// maximum of 10 makes eleven. Returning without a new value ends the chain.
		if (targetProgress === PROGRESS_MAX) {
			onComplete();
			return;
		}
		if (targetProgress === MESSAGE_TOGGLE_POINT) {
			trackLoadingScreenTransition();
			setMessageIndex(NEXT_MESSAGE_INDEX);
		}
		// Also runs after the message switch, which doesn't hold up the bar.
		setTargetProgress(targetProgress + 1);
	});
	// The first run animates from 0 to 0, so nothing moves, yet it takes a full step's time.
	useEffect(() => {
		const stepAnimation = Animated.timing(animatedProgress, {
			toValue: targetProgress,
			duration: LOADING_BAR_ANIMATION_TIME,
			easing: Easing.inOut(Easing.ease),
			useNativeDriver: Platform.OS !== "web",
		});
		stepAnimation.start();
		const timer = setTimeout(() => latestEndStepRef.current(), LOADING_BAR_ANIMATION_TIME);
		// Stops the pending step on unmounting too, so onComplete can't navigate from a screen
		// that has already gone.
		return () => {
			clearTimeout(timer);
			stepAnimation.stop();
		};
	}, [animatedProgress, targetProgress]);

	// Slides a bar of full width in from the left, because the native driver can animate
	// transforms but not widths. With a track of 300 and a maximum of 10, progress 4 gives -180,
	// which leaves 120 in view.
	const translateX = animatedProgress.interpolate({
		inputRange: [0, PROGRESS_MAX],
		outputRange: [-trackWidth, 0],
	});
	return (
		<View
			testID="onboarding-loading-bar"
			accessible
			accessibilityRole="progressbar"
			accessibilityValue={{ min: 0, max: PROGRESS_MAX, now: targetProgress }}
			aria-valuemin={0}
			aria-valuemax={PROGRESS_MAX}
			aria-valuenow={targetProgress}
			style={styles.track}
			onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
		>
			{trackWidth ? (
				<Animated.View
					testID="onboarding-loading-bar-inner"
					style={[styles.bar, { transform: [{ translateX }] }]}
				/>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	track: {
		height: 8,
		overflow: "hidden",
		borderRadius: 4,
		backgroundColor: "rgba(255,255,255,0.28)",
	},
	bar: { width: "100%", height: 8, borderRadius: 4, backgroundColor: tokens["color-white"] },
}));
