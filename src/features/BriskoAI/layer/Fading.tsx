import { useEffect, useRef, useState } from "react";
import { Animated, Easing, Platform, type ViewInstance, type ViewProps } from "react-native";

const FADE = 200;

export interface FadingLayer {
	isShown: boolean;
	onHidden: () => void;
}

/** Keeps a layer mounted until it has faded out. */
export function useFadingLayer(isShown: boolean): FadingLayer & { isMounted: boolean } {
	const [isMounted, setIsMounted] = useState(isShown);
	if (isShown && !isMounted) setIsMounted(true);
	return { isShown, isMounted, onHidden: () => setIsMounted(false) };
}

interface FadingProps extends FadingLayer, ViewProps {
	ref?: React.Ref<ViewInstance>;
}

export function Fading({ isShown, onHidden, style, ...view }: FadingProps) {
	const opacity = useRef(new Animated.Value(0)).current;
	// biome-ignore lint/correctness/useExhaustiveDependencies: only a change of `isShown` starts the animation
	useEffect(() => {
		const fade = Animated.timing(opacity, {
			toValue: isShown ? 1 : 0,
			duration: FADE,
			easing: Easing.ease,
			useNativeDriver: Platform.OS !== "web",
			isInteraction: false,
		});
		fade.start(({ finished }) => {
			if (finished && !isShown) onHidden();
		});
		return () => fade.stop();
	}, [isShown]);
	return (
		<Animated.View
			{...view}
			// While it fades out, touches go to the screen below.
			style={[style, { opacity }, !isShown && { pointerEvents: "none" }]}
		/>
	);
}
