import { Fragment, type RefObject } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	buildThemedStyles,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	Divider,
	Text,
} from "@/tessaline";
import { IconWrapper } from "./IconWrapper";
import { messages } from "./messages";

const reasons = [
	{ icon: "lock", title: messages.fastAndSecureTitle, message: messages.fastandSecureMessage },
	{ icon: "loadingCheck", title: messages.easySetupTitle, message: messages.easySetupMessage },
	{ icon: "thumbsUp", title: messages.accurateTitle, message: messages.accurateMessage },
] as const;

/** Explains the service that connects the app with the user's bank. */
export function PlaidLaunchContentOverlay({
	contentOverlayRef,
}: {
	contentOverlayRef: RefObject<ContentOverlayHandle | null>;
}) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<ContentOverlay
			ref={contentOverlayRef}
			title={formatMessage(messages.plaidLaunchContentOverlayTitle)}
			adjustToContentHeight
			isDraggable={false}
			showDismiss
		>
			<Content>
				<Text>{formatMessage(messages.plaidLaunchContentOverlayMessage)}</Text>
				<View>
					{reasons.map(({ icon, title, message }, index) => (
						<Fragment key={icon}>
							{index > 0 ? <Divider /> : null}
							<View style={styles.reason}>
								<IconWrapper iconName={icon} iconColor="blue" />
								<View style={styles.texts}>
									<Text emphasis="strong">{formatMessage(title)}</Text>
									<Text level="textSupporting" variation="textSecondary">
										{formatMessage(message)}
									</Text>
								</View>
							</View>
						</Fragment>
					))}
				</View>
			</Content>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	reason: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		paddingVertical: tokens["space-slim"],
	},
	texts: { flex: 1, gap: tokens["space-smaller"] },
}));
