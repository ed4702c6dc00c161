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
	isHandingBack: boolean;
}

/** The card processor's own page, on which owners prove their identity. */
export function StripeHostedOnboarding({ url, mayOpen, isHandingBack }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const [attempt, setAttempt] = useState(0);
	usePrivateScreen();
	useCameraPermissionForWebPage();
	const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
	return (
		<View style={[styles.screen, { paddingBottom: useSystemBarPadding() }]}>
			{state === "failed" ? (
				<Banner
					type="error"
					text={formatMessage(messages.systemErrorMessage)}
					action={{
						label: formatMessage(messages.retry),
						onPress: () => {
							setState("loading");
							setAttempt(attempt + 1);
						},
					}}
				/>
			) : (
				<View style={[styles.screen, isHandingBack && styles.untouchable]}>
					<WebPage
						key={attempt}
						url={url}
						mayOpen={mayOpen}
						onLoadStart={() => undefined}
						onLoadEnd={() => setState((now) => (now === "loading" ? "shown" : now))}
						onError={() => setState((now) => (now === "loading" ? "failed" : now))}
						accessibilityLabel={formatMessage(messages.webviewLabel)}
						style={styles.screen}
					/>
				</View>
			)}
			{state === "loading" && !isHandingBack ? <Loading /> : null}
			{isHandingBack ? (
				<View style={styles.dimmed}>
					<ActivityIndicator size="large" accessibilityLabel={formatMessage(messages.busyLabel)} />
				</View>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1 },
	untouchable: { pointerEvents: "none" },
	dimmed: {
		...StyleSheet.absoluteFill,
		justifyContent: "center",
		backgroundColor: tokens["color-overlay--dimmed"],
	},
}));
