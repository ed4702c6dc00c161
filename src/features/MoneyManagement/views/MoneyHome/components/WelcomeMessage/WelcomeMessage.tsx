import { useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	Button,
	buildThemedStyles,
	ContentOverlay,
	type ContentOverlayHandle,
	Heading,
	Text,
} from "@/tessaline";
import { BriskoMoneyCardSuccessSVG } from "../../../../components/drawings";
import { useMoneyManagementLocalStorage } from "../../../../hooks/useMoneyManagementLocalStorage";
import { useDelayedRunWhileFocused } from "../../useDelayedRunWhileFocused";
import { messages } from "./messages";

/** Welcomes the owner of a new account, until it is closed once. */
export function WelcomeMessage() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const { getShouldShowWelcome, setShouldShowWelcome } = useMoneyManagementLocalStorage();
	useDelayedRunWhileFocused(getShouldShowWelcome() === true, () => overlayRef.current?.open());
	return (
		<ContentOverlay
			ref={overlayRef}
			showDismiss
			adjustToContentHeight
			scrollEnabled
			isDraggable={false}
			onClose={() => setShouldShowWelcome(false)}
		>
			<View style={styles.content}>
				<BriskoMoneyCardSuccessSVG width={223.3} height={193.6} />
				<Heading level="subtitle" align="center">
					{formatMessage(messages.welcomeHeader)}
				</Heading>
				<Text align="center">{formatMessage(messages.welcomeSubHeader)}</Text>
				<View style={styles.button}>
					<Button
						label={formatMessage(messages.buttonLabel)}
						onPress={() => overlayRef.current?.close()}
					/>
				</View>
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { alignItems: "center", gap: tokens["space-small"], padding: tokens["space-base"] },
	button: { width: 201, marginTop: tokens["space-small"] },
}));
