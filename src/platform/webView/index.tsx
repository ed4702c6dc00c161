import { useRef } from "react";
import { WebView } from "react-native-webview";
import type { WebPageProps } from "./types";

/** A page of the web inside the app, always fetched anew. */
export function WebPage({
	url,
	mayOpen,
	onLoadStart,
	onLoadEnd,
	onError,
	accessibilityLabel,
	style,
}: WebPageProps) {
	const page = useRef<WebView>(null);
	return (
		<WebView
			ref={page}
			source={{ uri: url }}
			// Addresses of other kinds would open past `mayOpen`.
			originWhitelist={mayOpen && ["*"]}
			onShouldStartLoadWithRequest={mayOpen && ((request) => mayOpen(request.url))}
			cacheEnabled={false}
			bounces={false}
			overScrollMode="never"
			onLoadStart={({ nativeEvent }) => {
				// Android opens an address by itself when it has waited a quarter of a second for the answer.
				if (mayOpen && !mayOpen(nativeEvent.url)) page.current?.stopLoading();
				else onLoadStart();
			}}
			onLoadEnd={onLoadEnd}
			onError={onError}
			// A refusal of the server is no error of the page's.
			onHttpError={onError}
			accessibilityLabel={accessibilityLabel}
			style={style}
		/>
	);
}
