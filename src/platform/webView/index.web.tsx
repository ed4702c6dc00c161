import { type RefObject, useEffect, useMemo, useRef, useState } from "react";
import { View } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { createOriginGuard } from "./createOriginGuard";
import { openInOtherApp } from "./openInOtherApp";
import { type PageFont, pageFonts, toFontUrl } from "./pageFonts";
import type { HtmlPageProps, WebPageProps } from "./types";

/**
 * How long a loaded page may take to send its message, and how long a failed request waits for the next one, in
 * milliseconds.
 */
const RETRY_DELAY_MS = 1000;

/** How often a page is requested automatically before it counts as failed. */
const ATTEMPTS = 3;

/** What a page of the stand-in service tells the app. */
interface PageMessage {
	/** The page has loaded. */
	isHere?: boolean;
	/** The address of a pressed link. */
	opens?: unknown;
}

/** Calls back for each message of the page in the frame. */
function usePageMessages(
	frameRef: RefObject<HTMLIFrameElement | null>,
	onMessage: (message: PageMessage | undefined) => void,
): void {
	const latestOnMessage = useLatest(onMessage);
	useEffect(() => {
		const listener = ({ source, data }: MessageEvent) => {
			if (source && source === frameRef.current?.contentWindow) latestOnMessage.current(data);
		};
		globalThis.addEventListener?.("message", listener);
		return () => globalThis.removeEventListener?.("message", listener);
	}, [frameRef]);
}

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
	const [request, setRequest] = useState({ url, attempt: 1 });
	/** The address in the frame, once a request for it has succeeded. */
	const [frameUrl, setFrameUrl] = useState<string>();
	const frameRef = useRef<HTMLIFrameElement>(null);
	const hasSentMessageRef = useRef(false);
	const retryTimerRef = useRef<ReturnType<typeof setTimeout>>(undefined);
	const originGuard = useMemo(() => createOriginGuard(url), [url]);

	const navigateTo = (newUrl: string) =>
		setRequest((current) => (current.url === newUrl ? current : { url: newUrl, attempt: 1 }));
	const reportFailure = () => {
		// The same order as on a phone.
		onError();
		onLoadEnd();
	};
	/** The page's message cancels the retry. */
	const scheduleRetry = () => {
		clearTimeout(retryTimerRef.current);
		retryTimerRef.current = setTimeout(() => {
			if (request.attempt >= ATTEMPTS) {
				latestCallbacks.current.reportFailure();
				return;
			}
			setFrameUrl(undefined);
			setRequest({ ...request, attempt: request.attempt + 1 });
		}, RETRY_DELAY_MS);
	};
	usePageMessages(frameRef, (message) => {
		if (message?.isHere) {
			hasSentMessageRef.current = true;
			originGuard.onPageLoaded(frameRef.current?.src ?? "");
			clearTimeout(retryTimerRef.current);
			onLoadEnd();
		}
		const linkUrl = message?.opens;
		if (typeof linkUrl !== "string" || openInOtherApp(linkUrl)) return;
		const isAllowed = mayOpen ?? originGuard.mayOpen;
		if (isAllowed(linkUrl)) navigateTo(linkUrl);
	});

	const latestCallbacks = useLatest({ onLoadStart, navigateTo, reportFailure, scheduleRetry });
	useEffect(() => latestCallbacks.current.navigateTo(url), [url]);
	useEffect(() => {
		const abortController = new AbortController();
		hasSentMessageRef.current = false;
		latestCallbacks.current.onLoadStart();
		fetch(request.url, { cache: "no-store", signal: abortController.signal })
			.then((response) => {
				if (response.ok) setFrameUrl(request.url);
				else latestCallbacks.current.reportFailure();
			})
			.catch(() => {
				if (!abortController.signal.aborted) latestCallbacks.current.scheduleRetry();
			});
		return () => {
			abortController.abort();
			clearTimeout(retryTimerRef.current);
		};
	}, [request]);

	return (
		<View style={style}>
			{frameUrl ? (
				<iframe
					ref={frameRef}
					title={accessibilityLabel}
					src={frameUrl}
					sandbox="allow-scripts allow-same-origin allow-forms allow-popups"
					onLoad={() => {
						if (!hasSentMessageRef.current) scheduleRetry();
					}}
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
	const response = await fetch(typeof file === "string" ? file : file.uri);
	return toFontUrl(await response.arrayBuffer());
}
