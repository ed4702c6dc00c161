import { useEffect, useRef } from "react";
import type { AnimationProps } from "./types";

/** Plays once and stops at the last frame. With reduced motion only that frame is shown. */
export function Animation({ source, size, testID }: AnimationProps) {
	const place = useRef<HTMLDivElement>(null);
	useEffect(() => {
		const container = place.current;
		if (!container) return;
		let end = () => {};
		let isGone = false;
		// Only decoration: if the player can't load, its place stays empty.
		import("lottie-web/build/player/lottie_light").then(
			({ default: player }) => {
				if (isGone) return;
				const isCalm = matchMedia("(prefers-reduced-motion: reduce)").matches;
				const animation = player.loadAnimation({
					container,
					renderer: "svg",
					loop: false,
					autoplay: !isCalm,
					// The player modifies its data, so it gets a copy in which no two parts share an object.
					animationData: JSON.parse(JSON.stringify(source)),
				});
				if (isCalm) animation.goToAndStop(animation.totalFrames - 1, true);
				end = () => animation.destroy();
			},
			() => undefined,
		);
		return () => {
			isGone = true;
			end();
		};
	}, [source]);
	return <div ref={place} data-testid={testID} aria-hidden style={{ width: size, height: size }} />;
}
