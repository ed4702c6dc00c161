import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { Loading } from "@/components/LoadAndError";
import { commonMessages } from "@/intl";
import { WebPage } from "@/platform/webView";
import { Banner } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

interface MoneyWebViewProps {
	/** Without a URL, an error is shown. */
	url: string | undefined;
	mayOpen?: (url: string) => boolean;
	accessibilityLabel?: string;
	/** Shows an error for something besides the page, which stays. */
	hasFailed?: boolean;
	/** Called with true when only an error is shown, and with false when the page is retried. */
	onBroken?: (isBroken: boolean) => void;
}

/** A web page about the business's money. The screen adds the header. */
export function MoneyWebView({
	url,
	mayOpen,
	accessibilityLabel,
	hasFailed = false,
	onBroken,
}: MoneyWebViewProps) {
	const { formatMessage } = useIntl();
	const [isLoading, setIsLoading] = useState(Boolean(url));
	const [isBroken, setIsBroken] = useState(!url);
	const [attempt, setAttempt] = useState(0);
	const latestOnBrokenRef = useLatest(onBroken);
	useEffect(() => latestOnBrokenRef.current?.(isBroken), [isBroken]);
	return (
		<View style={styles.fill}>
			{isBroken || hasFailed ? (
				<Banner
					type="error"
					text={formatMessage(messages.updateError)}
					action={
						isBroken && url
							? {
									label: formatMessage(commonMessages.tryAgain),
									onPress: () => setAttempt(attempt + 1),
								}
							: undefined
					}
				/>
			) : null}
			{url ? (
				<View style={[styles.fill, isBroken && styles.hidden]}>
					<WebPage
						key={attempt}
						url={url}
						mayOpen={mayOpen}
						onLoadStart={() => {
							setIsLoading(true);
							setIsBroken(false);
						}}
						onLoadEnd={() => setIsLoading(false)}
						onError={() => setIsBroken(true)}
						accessibilityLabel={accessibilityLabel}
						style={styles.fill}
					/>
					{isLoading && !isBroken ? <Loading /> : null}
				</View>
			) : null}
		</View>
	);
}

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { opacity: 0 } });
