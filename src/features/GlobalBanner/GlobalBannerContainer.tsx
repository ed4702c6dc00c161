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
	const { bannerData, isGlobalBannerVisible } = useGlobalBannerContext();
	const currentRoute = useCurrentRoute();
	const allBannersRef = useRef<ContentOverlayHandle>(null);
	const offlineCapabilitiesRef = useRef<ContentOverlayHandle>(null);

	// A client who signs or pays on this phone doesn't see the business's own matters.
	const isClientScreen = isQuietScreen(currentRoute?.name);
	const visibleBanners = isClientScreen
		? bannerData.filter(({ id }) => id === OFFLINE_BANNER_ID)
		: bannerData;
	const [firstBanner] = visibleBanners;
	if (!isGlobalBannerVisible || !firstBanner) return null;

	const otherBannerCount = visibleBanners.length - 1;
	const isOnlyOffline = firstBanner.id === OFFLINE_BANNER_ID && otherBannerCount === 0;
	const openAllBanners = () => allBannersRef.current?.open();
	const openOfflineCapabilities = () => offlineCapabilitiesRef.current?.open();
	return (
		<View
			style={[
				styles.strip,
				{ paddingTop: insets.top, paddingLeft: insets.left, paddingRight: insets.right },
			]}
		>
			{otherBannerCount > 0 ? (
				<PressableRow testID="banner-overflow" onPress={openAllBanners} style={styles.overflow}>
					<GlobalBannerIcon severity="notice" />
					<View style={styles.overflowText}>
						<Text level="textSupporting" selectable={false}>
							{formatMessage(messages.bannerOverflowText, { bannerCount: otherBannerCount })}
						</Text>
					</View>
					<ActionLabel variation="subtle" align="start">
						{formatMessage(messages.bannerOverflowAction)}
					</ActionLabel>
				</PressableRow>
			) : null}
			<GlobalBanner
				title={firstBanner.title}
				content={firstBanner.content}
				summary={firstBanner.summary}
				severity={firstBanner.severity}
				action={firstBanner.action}
				onDismiss={firstBanner.onDismiss}
				shouldTruncateContent
				onPress={isOnlyOffline ? openOfflineCapabilities : openAllBanners}
			/>
			{isOnlyOffline ? (
				<OfflineCapabilitiesOverlay overlayRef={offlineCapabilitiesRef} />
			) : (
				<GlobalBannerBottomSheet bannerOverlayRef={allBannersRef} />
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
