import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { openOutside } from "./openOutside";
import { fontAddress, type PageFont, pageFonts } from "./pageFonts";
import type { HtmlPageProps, WebPageProps } from "./types";

/**
 * A frame says "loaded" for every failure too, so the address is asked first. Where a page of another
 * origin goes, a browser tells nobody: those of the stand-in service send `{ opens: address }` instead of
 * going there.
 */
export function WebPage({
	url,
	mayOpen,
	onLoadStart,
	onLoadEnd,
	onError,
	accessibilityLabel = "Preview",
	style,
}: WebPageProps) {
	const [wanted, setWanted] = useState(url);
	const [shown, setShown] = useState<string>();
	const frame = useRef<HTMLIFrameElement>(null);
	const latest = useLatest({ mayOpen, onLoadStart, onLoadEnd, onError });
	useEffect(() => setWanted(url), [url]);
	useEffect(() => {
		const request = new AbortController();
		latest.current.onLoadStart();
		fetch(wanted, { cache: "no-store", signal: request.signal })
			.then((answer) => {
				if (!answer.ok) throw new Error(answer.statusText);
				setShown(wanted);
			})
			.catch(() => {
				if (request.signal.aborted) return;
				latest.current.onLoadEnd();
				latest.current.onError();
			});
		return () => request.abort();
	}, [wanted]);
	useEffect(() => {
		const hear = ({ source, data }: MessageEvent) => {
			const opens: unknown = data?.opens;
			if (!source || source !== frame.current?.contentWindow || typeof opens !== "string") return;
			if (!openOutside(opens) && latest.current.mayOpen?.(opens) !== false) setWanted(opens);
		};
		globalThis.addEventListener?.("message", hear);
		return () => globalThis.removeEventListener?.("message", hear);
	}, []);
	return (
		<View style={style}>
			{shown ? (
				<iframe
					ref={frame}
					title={accessibilityLabel}
					src={shown}
					sandbox="allow-scripts allow-same-origin allow-forms allow-popups"
					onLoad={() => latest.current.onLoadEnd()}
					style={{ flex: 1, border: 0, width: "100%", height: "100%" }}
				/>
			) : null}
		</View>
	);
}

export const HtmlPage = ({ html, style }: HtmlPageProps) => (
	<View style={style}>
		<iframe title="Text" srcDoc={html} sandbox="" style={{ flex: 1, border: 0 }} />
	</View>
);

export async function pageFont(name: PageFont): Promise<string> {
	const file: string | { uri: string } = pageFonts[name];
	const answer = await fetch(typeof file === "string" ? file : file.uri);
	return fontAddress(await answer.arrayBuffer());
}
