import { type ReactNode, useEffect, useState } from "react";
import { Image, type ImageProps } from "react-native";

export type PictureState = "waiting" | "loading" | "shown" | "failed";

/** After this time, a picture that broke off is loaded again. Each further pause is longer by as much. */
const RETRY_DELAY_MS = 30_000;

/** The URL without its signature, which comes after the "?". */
const getUnsignedUrl = (uri: string | undefined) => uri?.split("?")[0];

interface StoredPictureProps
	extends Omit<ImageProps, "source" | "children" | "onLoad" | "onLoadStart" | "onError"> {
	uri: string | undefined;
	/** Tells files apart that have the same URL but for its query. */
	fileId?: string;
	/** Drawn above the picture. */
	children?: (state: PictureState) => ReactNode;
}

interface LoadedPicture {
	fileId?: string;
	uri?: string;
	state: PictureState;
}

/**
 * A stored picture. Each answer of the service signs its URL anew, and phones would load it again each time: it keeps
 * the URL with which it was loaded. After a failure it takes the newest one.
 */
export function StoredPicture({
	uri: newestUri,
	fileId,
	children,
	...imageProps
}: StoredPictureProps) {
	const [loadedPicture, setLoadedPicture] = useState<LoadedPicture>({ state: "waiting" });
	const [retryCount, setRetryCount] = useState(0);
	const isSameFile =
		loadedPicture.fileId === fileId &&
		getUnsignedUrl(loadedPicture.uri) === getUnsignedUrl(newestUri);
	const uri = isSameFile && loadedPicture.state !== "failed" ? loadedPicture.uri : newestUri;
	const state = loadedPicture.uri === uri ? loadedPicture.state : "waiting";
	const setState = (nextState: PictureState) => setLoadedPicture({ fileId, uri, state: nextState });

	// biome-ignore lint/correctness/useExhaustiveDependencies: after each attempt
	useEffect(() => {
		if (state !== "failed") return;
		const timer = setTimeout(
			() => setRetryCount(retryCount + 1),
			RETRY_DELAY_MS * (retryCount + 1),
		);
		return () => clearTimeout(timer);
	}, [state, loadedPicture]);

	return (
		<>
			<Image
				key={retryCount}
				// Android would keep a photo in full size.
				resizeMethod="resize"
				{...imageProps}
				source={{ uri }}
				onLoadStart={() => {
					// Ignores a re-render of the same picture.
					if (state === "waiting") setState("loading");
				}}
				onError={() => setState("failed")}
				onLoad={() => setState("shown")}
			/>
			{children?.(state)}
		</>
	);
}
