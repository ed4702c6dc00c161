import { useEffect, useRef, useState } from "react";
import { Animated, Easing, Platform, type ViewInstance, type ViewProps } from "react-native";

const FADE_DURATION_MS = 200;

export interface FadingLayer {
	isVisible: boolean;
	onHidden: () => void;
}

/** Keeps a layer mounted until it has faded out. */
export function useFadingLayer(isVisible: boolean): FadingLayer & { isMounted: boolean } {
	const [isMounted, setIsMounted] = useState(isVisible);
	if (isVisible && !isMounted) setIsMounted(true);
	return { isVisible, isMounted, onHidden: () => setIsMounted(false) };
}

interface FadingProps extends FadingLayer, ViewProps {
	ref?: React.Ref<ViewInstance>;
}

export function FadingView({ isVisible, onHidden, style, ...view }: FadingProps) {
	const opacity = useRef(new Animated.Value(0)).current;
	// biome-ignore lint/correctness/useExhaustiveDependencies: only a change of `isVisible` starts the animation
	useEffect(() => {
		const fade = Animated.timing(opacity, {
			toValue: isVisible ? 1 : 0,
			duration: FADE_DURATION_MS,
			easing: Easing.ease,
			useNativeDriver: Platform.OS !== "web",
			isInteraction: false,
		});
		fade.start(({ finished }) => {
			if (finished && !isVisible) onHidden();
		});
		return () => fade.stop();
	}, [isVisible]);
	return (
		<Animated.View
			{...view}
			// While it fades out, touches go to the screen below.
			style={[style, { opacity }, !isVisible && { pointerEvents: "none" }]}
		/>
	);
}
