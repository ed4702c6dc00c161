import { useState } from "react";
import film from "./landing.mp4";

/** The drawing as a silent film in a loop, with the day's first vans. */
export function Film() {
	const [isPlaying, setIsPlaying] = useState(false);
	return (
		<video
			src={film as string}
			autoPlay
			muted
			loop
			playsInline
			aria-hidden
			onPlaying={() => setIsPlaying(true)}
			style={{
				position: "absolute",
				inset: 0,
				width: "100%",
				height: "100%",
				objectFit: "cover",
				opacity: isPlaying ? 1 : 0,
				transition: "opacity 0.6s",
			}}
		/>
	);
}
