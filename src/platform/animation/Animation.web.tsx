import { useEffect, useRef } from "react";
import type { AnimationProps } from "./types";

/** Plays once and stops at the last frame. With reduced motion only that frame is shown. */
export function Animation({ source, size, testID }: AnimationProps) {
	const containerRef = useRef<HTMLDivElement>(null);
	useEffect(() => {
		const container = containerRef.current;
		if (!container) return;
		let destroyAnimation = () => {};
		let isCancelled = false;
		// Only decoration: if the player can't load, its place stays empty.
		import("lottie-web/build/player/lottie_light").then(
			({ default: player }) => {
				if (isCancelled) return;
				const hasReducedMotion = matchMedia("(prefers-reduced-motion: reduce)").matches;
				const animation = player.loadAnimation({
					container,
					renderer: "svg",
					loop: false,
					autoplay: !hasReducedMotion,
					// The player modifies its data, so it gets a copy in which no two parts share an object.
					animationData: JSON.parse(JSON.stringify(source)),
				});
				if (hasReducedMotion) animation.goToAndStop(animation.totalFrames - 1, true);
				destroyAnimation = () => animation.destroy();
			},
			() => undefined,
		);
		return () => {
			isCancelled = true;
			destroyAnimation();
		};
	}, [source]);
	return (
		<div
			ref={containerRef}
			data-testid={testID}
			aria-hidden
			style={{ width: size, height: size }}
		/>
	);
}
