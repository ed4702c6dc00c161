import { type PropsWithChildren, useEffect } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { listenForPull } from "@/platform/refreshPull";
import { ActivityIndicator } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import { REFRESH_HEIGHT, type RefreshableWrapperProps } from "./types";

const GestureWrapper = ({ children }: PropsWithChildren) => children;

/** Browsers have no pull gesture, so the development menu triggers it. */
export function RefreshableWrapper({ isLoading, onRefresh, children }: RefreshableWrapperProps) {
	const { formatMessage } = useIntl();
	const latestOnRefreshRef = useLatest(onRefresh);
	useEffect(() => listenForPull(() => latestOnRefreshRef.current()), []);
	return (
		<View style={styles.fill}>
			{isLoading ? (
				<View style={styles.loader}>
					<ActivityIndicator size="large" accessibilityLabel={formatMessage(messages.refreshing)} />
				</View>
			) : null}
			{children({ GestureWrapper })}
		</View>
	);
}

const styles = StyleSheet.create({
	fill: { flex: 1 },
	loader: { height: REFRESH_HEIGHT, alignItems: "center", justifyContent: "center" },
});
