import { useEffect, useMemo, useRef, useState } from "react";
import { View } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { createOriginGuard } from "./createOriginGuard";
import { openInOtherApp } from "./openInOtherApp";
import { type PageFont, pageFonts, toFontUrl } from "./pageFonts";
import type { HtmlPageProps, WebPageProps } from "./types";

/** A page that hasn't sent its message within this time after loading counts as failed, in milliseconds. */
const GREETING = 1000;

/** How often a page is requested automatically before it counts as failed. */
const ATTEMPTS = 3;

/**
 * A frame also reports "loaded" for failures, so the address is requested first, and pages of the stand-in
 * service send `{ isHere: true }`. Browsers don't tell where a page of another origin navigates, so these
 * pages send `{ opens: address }` instead of navigating.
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
	const [wanted, setWanted] = useState({ url, attempt: 1 });
	const [shown, setShown] = useState<string>();
	const keeper = useMemo(() => createOriginGuard(url), [url]);
	const frame = useRef<HTMLIFrameElement>(null);
	const isHere = useRef(false);
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
	const go = (url: string) => setWanted((now) => (now.url === url ? now : { url, attempt: 1 }));
	// The same order as on a phone.
	const fail = () => {
		onError();
		onLoadEnd();
	};
	const tryAgain = () => {
		clearTimeout(timer.current);
		timer.current = setTimeout(() => {
			if (wanted.attempt >= ATTEMPTS) return latest.current.fail();
			setShown(undefined);
			setWanted({ ...wanted, attempt: wanted.attempt + 1 });
		}, GREETING);
	};
	const latest = useLatest({
		mayOpen: mayOpen ?? keeper.mayOpen,
		keeper,
		onLoadStart,
		onLoadEnd,
		go,
		fail,
		tryAgain,
	});
	useEffect(() => latest.current.go(url), [url]);
	useEffect(() => {
		const request = new AbortController();
		isHere.current = false;
		latest.current.onLoadStart();
		fetch(wanted.url, { cache: "no-store", signal: request.signal })
			.then((answer) => {
				if (answer.ok) setShown(wanted.url);
				else latest.current.fail();
			})
			.catch(() => request.signal.aborted || latest.current.tryAgain());
		return () => {
			request.abort();
			clearTimeout(timer.current);
		};
	}, [wanted]);
	useEffect(() => {
		const hear = ({ source, data }: MessageEvent) => {
			if (!source || source !== frame.current?.contentWindow) return;
			if (data?.isHere) {
				isHere.current = true;
				latest.current.keeper.onPageLoaded(frame.current?.src ?? "");
				clearTimeout(timer.current);
				latest.current.onLoadEnd();
			}
			const opens: unknown = data?.opens;
			if (typeof opens !== "string") return;
			if (!openInOtherApp(opens) && latest.current.mayOpen(opens)) latest.current.go(opens);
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
					onLoad={() => isHere.current || tryAgain()}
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
	return toFontUrl(await answer.arrayBuffer());
}
