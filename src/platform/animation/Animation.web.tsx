import { useEffect, useRef } from "react";
import type { AnimationProps } from "./types";

/** Plays once and stays on its last picture, where it begins for those who want less motion. */
export function Animation({ source, size, testID }: AnimationProps) {
	const place = useRef<HTMLDivElement>(null);
	useEffect(() => {
		const container = place.current;
		if (!container) return;
		let end = () => {};
		let isGone = false;
		// Decoration: without the player its place stays empty.
		import("lottie-web/build/player/lottie_light").then(
			({ default: player }) => {
				if (isGone) return;
				const isCalm = matchMedia("(prefers-reduced-motion: reduce)").matches;
				const animation = player.loadAnimation({
					container,
					renderer: "svg",
					loop: false,
					autoplay: !isCalm,
					// The player writes into what it plays, so no two parts of it may be the same object.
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
