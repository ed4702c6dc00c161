import { useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useCurrentRoute } from "@/hooks/useCurrentRoute";
import { useGlobalBannerContext } from "@/providers/GlobalBanner";
import {
	ActionLabel,
	buildThemedStyles,
	type ContentOverlayHandle,
	PressableRow,
	Text,
} from "@/tessaline";
import { isQuietScreen } from "@/utils/notifications";
import { GlobalBanner } from "./components/GlobalBanner";
import { GlobalBannerBottomSheet } from "./components/GlobalBannerBottomSheet";
import { GlobalBannerIcon } from "./components/GlobalBannerIcon";
import { OfflineCapabilitiesOverlay } from "./components/OfflineCapabilitiesOverlay";
import { messages } from "./messages";
import { OFFLINE_BANNER_ID } from "./sources/useGlobalNetworkBanner";

/** A strip above all screens: the most pressing banner, and how many more there are. */
export function GlobalBannerContainer() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const insets = useSafeAreaInsets();
	const { bannerData: all, isGlobalBannerVisible } = useGlobalBannerContext();
	// The business's own matters aren't for a client who signs or pays.
	const isForClient = isQuietScreen(useCurrentRoute()?.name);
	const bannerData = isForClient ? all.filter(({ id }) => id === OFFLINE_BANNER_ID) : all;
	const allBanners = useRef<ContentOverlayHandle>(null);
	const offlineOverlay = useRef<ContentOverlayHandle>(null);

	const [first] = bannerData;
	if (!isGlobalBannerVisible || !first) return null;
	const bannerCount = bannerData.length - 1;
	const isOfflineFirst = first.id === OFFLINE_BANNER_ID;
	const opensOffline = isOfflineFirst && bannerCount === 0;
	const openAll = () => allBanners.current?.open();
	const { title, content, summary, severity, action, onDismiss } = first;
	return (
		<View
			style={[
				styles.strip,
				{ paddingTop: insets.top, paddingLeft: insets.left, paddingRight: insets.right },
			]}
		>
			{bannerCount > 0 ? (
				<PressableRow testID="banner-overflow" onPress={openAll} style={styles.overflow}>
					<GlobalBannerIcon severity="notice" />
					<View style={styles.overflowText}>
						<Text level="textSupporting" selectable={false}>
							{formatMessage(messages.bannerOverflowText, { bannerCount })}
						</Text>
					</View>
					<ActionLabel variation="subtle" align="start">
						{formatMessage(messages.bannerOverflowAction)}
					</ActionLabel>
				</PressableRow>
			) : null}
			<GlobalBanner
				{...{ title, content, summary, severity, action, onDismiss }}
				shouldTruncateContent
				onPress={opensOffline ? () => offlineOverlay.current?.open() : openAll}
			/>
			{opensOffline ? (
				<OfflineCapabilitiesOverlay overlayRef={offlineOverlay} />
			) : (
				<GlobalBannerBottomSheet bannerOverlayRef={allBanners} />
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	strip: {
		// White, like everything on the grey background.
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
	overflow: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		minHeight: 44,
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-smaller"],
		backgroundColor: tokens["color-surface--background--subtle"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
	overflowText: { flex: 1 },
}));
