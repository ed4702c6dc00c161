import { useIntl } from "react-intl";
import { Pressable, View, type ViewStyle } from "react-native";
import { checkingMessages } from "@/components/UnconfirmedRequestNotice";
import { buildThemedStyles, Text, useAnnouncement } from "@/tessaline";
import { useIsChecking } from "@/utils/unconfirmedRequests";
import { overlayMessages } from "./messages";

/** Covers its container during a charge, and blocks all touches. */
export function DisableMask({ styleOverrides }: { styleOverrides?: ViewStyle }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const hasOwnBottom = styleOverrides?.bottom !== undefined;
	const isChecking = useIsChecking();
	const announcement = formatMessage(
		isChecking ? checkingMessages.checking : overlayMessages.paymentOverlayDisabledA11yLabel,
	);
	useAnnouncement(announcement);
	return (
		<Pressable
			accessible
			accessibilityLabel={announcement}
			accessibilityRole="progressbar"
			style={[styles.mask, !hasOwnBottom && styles.fullHeight, styleOverrides]}
		>
			{isChecking ? (
				<View style={styles.checkingNotice}>
					<Text align="center">{formatMessage(checkingMessages.checking)}</Text>
				</View>
			) : null}
		</Pressable>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	mask: {
		position: "absolute",
		top: 0,
		left: 0,
		width: "100%",
		alignItems: "center",
		justifyContent: "center",
		zIndex: tokens["elevation-modal"],
		backgroundColor: tokens["color-overlay--dimmed"],
	},
	fullHeight: { height: "100%" },
	checkingNotice: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
