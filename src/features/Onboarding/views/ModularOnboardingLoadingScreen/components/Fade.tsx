import { type PropsWithChildren, useEffect, useRef } from "react";
import { Animated, Platform } from "react-native";
import { ANIMATION_TIME } from "../timing";

interface Props {
	/** The time before it fades in. */
	fadeInDelay: number;
	/** The time from then until it fades out again. Without it, it stays visible. */
	fadeOutDelay?: number;
}

/** Fades its children in, and may fade them out again. Fading isn't movement, so it ignores reduced motion. */
export function Fade({ fadeInDelay, fadeOutDelay, children }: PropsWithChildren<Props>) {
	const opacity = useRef(new Animated.Value(0)).current;
	useEffect(() => {
		const fadeTo = (toValue: number, delay: number) =>
			Animated.timing(opacity, {
				toValue,
				delay,
				duration: ANIMATION_TIME,
				useNativeDriver: Platform.OS !== "web",
			});
		const animations = [fadeTo(1, fadeInDelay)];
		if (fadeOutDelay !== undefined) animations.push(fadeTo(0, fadeOutDelay));
		const sequence = Animated.sequence(animations);
		sequence.start();
		return () => sequence.stop();
	}, [opacity, fadeInDelay, fadeOutDelay]);
	return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
