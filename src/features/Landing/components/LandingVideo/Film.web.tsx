import { useState } from "react";
import film from "./landing.mp4";

/** The neighbourhood as a silent film in a loop, with the day's first vans. Invisible until it plays. */
export function Film() {
	const [isPlaying, setIsPlaying] = useState(false);
	return (
		<video
			// In a browser, the import is the file's address.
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
