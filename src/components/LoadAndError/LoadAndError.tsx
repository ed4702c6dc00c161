import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { ActivityIndicator } from "@/tessaline";
import { ErrorBanner, type ErrorBannerProps } from "./ErrorBanner";
import { messages } from "./messages";

export interface LoadAndErrorProps extends ErrorBannerProps {
	/** There is nothing to show yet. A refetch of known data doesn't count as loading. */
	loading?: boolean;
}

/** The state of a screen's query: an error above the content, or a spinner over it. */
export function LoadAndError({ loading, ...banner }: LoadAndErrorProps) {
	return (
		<>
			<ErrorBanner {...banner} />
			{loading ? <Loading /> : null}
		</>
	);
}

export function Loading({ testID }: { testID?: string }) {
	const { formatMessage } = useIntl();
	return (
		<View style={styles.loading}>
			<ActivityIndicator
				size="large"
				accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
				testID={testID}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	loading: { ...StyleSheet.absoluteFill, justifyContent: "center", zIndex: 10 },
});
