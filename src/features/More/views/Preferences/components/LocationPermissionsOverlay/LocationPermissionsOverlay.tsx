import type { Ref } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Picture } from "@/components/Picture";
import {
	Button,
	buildThemedStyles,
	ContentOverlay,
	type ContentOverlayHandle,
	Text,
} from "@/tessaline";
import { messages } from "./messages";
import { getPermissionsOverlayContent, type OverlayPermission } from "./overlayContent";

interface LocationPermissionsOverlayProps {
	locationPermissionsOverlayRef: Ref<ContentOverlayHandle>;
	overlayButtonOnPress: () => void;
	permission: OverlayPermission;
	/** The button opens the phone's settings, where the user has to grant it. */
	leadsToSettings: boolean;
}

/** Explains one missing permission, with a button to grant it. */
export function LocationPermissionsOverlay({
	locationPermissionsOverlayRef,
	overlayButtonOnPress,
	permission,
	leadsToSettings,
}: LocationPermissionsOverlayProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { title, message, svgComponent } = getPermissionsOverlayContent(permission);
	return (
		<ContentOverlay
			ref={locationPermissionsOverlayRef}
			title={formatMessage(title)}
			adjustToContentHeight
			keyboardShouldPersistTaps
		>
			<View style={styles.content}>
				<Text align="center">{formatMessage(message)}</Text>
				{svgComponent ? (
					<View style={styles.picture}>
						<Picture shapes={svgComponent} grid={[200, 160]} width={200} height={160} />
					</View>
				) : null}
				<Button
					label={formatMessage(
						leadsToSettings
							? messages.batteryButtonTurnOffOptimization
							: messages.buttonSetPermission,
					)}
					onPress={overlayButtonOnPress}
				/>
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { padding: tokens["space-base"], gap: tokens["space-large"] },
	picture: { alignItems: "center" },
}));
