import { memo, type ReactNode, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { WebPage } from "@/platform/webView";
import { ActivityIndicator, Banner, buildThemedStyles, safeLink } from "@/tessaline";
import { BASE_URI } from "@/utils/service";
import { messages } from "./messages";

interface PortelloReviewProps {
	/** Empty if there is no page. */
	url: string;
	error: boolean;
	loading: boolean;
	/** A tip for users who see such a page for the first time. */
	tip?: ReactNode;
}

/** Allows encrypted pages, and those of the service itself. */
const isAllowedUrl = (url: string) =>
	Boolean(safeLink(url, "inApp")) || url.startsWith(`${new URL(BASE_URI).origin}/`);

/** The preview of what the client will see. */
export function PortelloReview({ url, error, loading, tip }: PortelloReviewProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [hasWebError, setHasWebError] = useState(false);
	const canShow = url !== "" && isAllowedUrl(url);
	const hasFailed = hasWebError || error || (url !== "" && !canShow);
	return (
		<>
			{hasFailed ? <Banner type="error">{formatMessage(messages.updateError)}</Banner> : null}
			{tip}
			{loading ? (
				<View style={styles.loading}>
					<ActivityIndicator accessibilityLabel={formatMessage(messages.loading)} />
				</View>
			) : null}
			<View
				accessibilityLabel={formatMessage(messages.preview)}
				// Hidden instead of unmounted, so that the page stays loaded.
				style={[styles.page, (hasFailed || !canShow || loading) && styles.hidden]}
			>
				{canShow ? <Page url={url} onErrorChange={setHasWebError} /> : null}
			</View>
		</>
	);
}

interface PageProps {
	url: string;
	onErrorChange: (hasError: boolean) => void;
}

const Page = memo(function Page({ url, onErrorChange }: PageProps) {
	const styles = useStyles();
	const [isLoading, setIsLoading] = useState(true);
	return (
		<>
			<WebPage
				url={url}
				onLoadStart={() => {
					setIsLoading(true);
					onErrorChange(false);
				}}
				onLoadEnd={() => setIsLoading(false)}
				onError={() => onErrorChange(true)}
				style={styles.fill}
			/>
			{isLoading ? (
				<View style={[styles.fill, styles.over]} pointerEvents="none">
					<ActivityIndicator />
				</View>
			) : null}
		</>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	loading: { padding: tokens["space-base"], alignItems: "center" },
	page: { flex: 1, minHeight: "20%" },
	hidden: { opacity: 0 },
	fill: { flex: 1 },
	over: {
		position: "absolute",
		top: 0,
		right: 0,
		bottom: 0,
		left: 0,
		alignItems: "center",
		justifyContent: "center",
	},
}));
