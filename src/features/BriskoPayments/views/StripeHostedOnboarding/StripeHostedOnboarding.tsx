import { useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { useSystemBarPadding } from "@/components/BottomTabs";
import { Loading } from "@/components/LoadAndError";
import { useCameraPermissionForWebPage } from "@/hooks/useCameraPermissionForWebPage";
import { usePrivateScreen } from "@/hooks/usePrivateScreen";
import { WebPage } from "@/platform/webView";
import { ActivityIndicator, Banner, buildThemedStyles } from "@/tessaline";
import { messages } from "./messages";

interface Props {
	url: string;
	mayOpen: (url: string) => boolean;
	/** The page is completed, and the service is being asked for the result. */
	isLeavingPage: boolean;
}

/** The card processor's own page, on which owners prove their identity. */
export function StripeHostedOnboarding({ url, mayOpen, isLeavingPage }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const paddingBottom = useSystemBarPadding();
	usePrivateScreen();
	useCameraPermissionForWebPage();
	const [attempt, setAttempt] = useState(0);
	const [pageState, setPageState] = useState<"loading" | "loaded" | "failed">("loading");
	/** Only the first load counts: the pages that it leads to have their own messages. */
	const endFirstLoad = (endState: "loaded" | "failed") =>
		setPageState((latestState) => (latestState === "loading" ? endState : latestState));
	const retry = () => {
		setPageState("loading");
		setAttempt(attempt + 1);
	};

	return (
		<View style={[styles.screen, { paddingBottom }]}>
			{pageState === "failed" ? (
				<Banner
					type="error"
					text={formatMessage(messages.systemErrorMessage)}
					action={{ label: formatMessage(messages.retry), onPress: retry }}
				/>
			) : (
				<View style={[styles.screen, isLeavingPage && styles.withoutTouches]}>
					<WebPage
						key={attempt}
						url={url}
						mayOpen={mayOpen}
						onLoadStart={() => undefined}
						onLoadEnd={() => endFirstLoad("loaded")}
						onError={() => endFirstLoad("failed")}
						accessibilityLabel={formatMessage(messages.webviewLabel)}
						style={styles.screen}
					/>
				</View>
			)}
			{pageState === "loading" && !isLeavingPage ? <Loading /> : null}
			{isLeavingPage ? (
				<View style={styles.dimmedLayer}>
					<ActivityIndicator size="large" accessibilityLabel={formatMessage(messages.busyLabel)} />
				</View>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1 },
	withoutTouches: { pointerEvents: "none" },
	dimmedLayer: {
		...StyleSheet.absoluteFill,
		justifyContent: "center",
		backgroundColor: tokens["color-overlay--dimmed"],
	},
}));
