import { useEffect, useState } from "react";
import { View } from "react-native";
import { useLatest } from "@/utils/useLatest";
import type { WebPageProps } from "./types";

/** A frame says "loaded" for every failure too, so the address is asked first. */
export function WebPage({ url, onLoadStart, onLoadEnd, onError, style }: WebPageProps) {
	const [shown, setShown] = useState<string>();
	const latest = useLatest({ onLoadStart, onLoadEnd, onError });
	useEffect(() => {
		const request = new AbortController();
		latest.current.onLoadStart();
		fetch(url, { cache: "no-store", signal: request.signal })
			.then((answer) => {
				if (!answer.ok) throw new Error(answer.statusText);
				setShown(url);
			})
			.catch(() => {
				if (request.signal.aborted) return;
				latest.current.onLoadEnd();
				latest.current.onError();
			});
		return () => request.abort();
	}, [url]);
	return (
		<View style={style}>
			{shown ? (
				<iframe
					title="Preview"
					src={shown}
					sandbox="allow-scripts allow-same-origin allow-forms allow-popups"
					onLoad={() => latest.current.onLoadEnd()}
					style={{ flex: 1, border: 0, width: "100%", height: "100%" }}
				/>
			) : null}
		</View>
	);
}
