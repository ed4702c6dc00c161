import { useEffect, useRef, useState } from "react";
import { Animated, Easing, Platform, View } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { LOADING_BAR_ANIMATION_TIME, MESSAGE_TOGGLE_POINT, PROGRESS_MAX } from "../timing";
import { useLoadingScreenTracking } from "../useLoadingScreenTracking";

/** The index of the testimonial, after the welcome. */
const NEXT_MESSAGE_INDEX = 1;

interface Props {
	onComplete: () => void;
	setMessageIndex: (index: number) => void;
}

/** Fills in eleven steps. Timers drive them, not the animation: with reduced motion, time still passes. */
export function LoadingBar({ onComplete, setMessageIndex }: Props) {
	const styles = useStyles();
	const [target, setTarget] = useState(0);
	const [width, setWidth] = useState(0);
	const progress = useRef(new Animated.Value(0)).current;
	const { trackLoadingScreenTransition } = useLoadingScreenTracking();

	const endStep = useLatest(() => {
		if (target === PROGRESS_MAX) return onComplete();
		if (target === MESSAGE_TOGGLE_POINT) {
			trackLoadingScreenTransition();
			setMessageIndex(NEXT_MESSAGE_INDEX);
		}
		setTarget(target + 1);
	});
	useEffect(() => {
		const step = Animated.timing(progress, {
			toValue: target,
			duration: LOADING_BAR_ANIMATION_TIME,
			easing: Easing.inOut(Easing.ease),
			useNativeDriver: Platform.OS !== "web",
		});
		step.start();
		const timer = setTimeout(() => endStep.current(), LOADING_BAR_ANIMATION_TIME);
		return () => {
			clearTimeout(timer);
			step.stop();
		};
	}, [progress, target]);

	const translateX = progress.interpolate({
		inputRange: [0, PROGRESS_MAX],
		outputRange: [-width, 0],
	});
	return (
		<View
			testID="onboarding-loading-bar"
			accessible
			accessibilityRole="progressbar"
			accessibilityValue={{ min: 0, max: PROGRESS_MAX, now: target }}
			aria-valuemin={0}
			aria-valuemax={PROGRESS_MAX}
			aria-valuenow={target}
			style={styles.track}
			onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
		>
			{width ? (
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
