import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { EmailTypes, SmsMessageTemplate } from "@/graphql/enums";
import { open, SEND_BY_EMAIL_ROUTE, SEND_BY_SMS_ROUTE } from "@/navigation/routes";
import {
	BottomSheet,
	type BottomSheetHandle,
	Button,
	buildThemedStyles,
	Heading,
	Icon,
	type IconName,
	Text,
} from "@/tessaline";
import { messages } from "./messages";

interface ResendOverlayProps {
	/** Opens the sheet when it becomes true. The user closes it. */
	showOverlay: boolean;
	quoteId: string;
	clientId: string;
	propertyId?: string;
	clientPhones: readonly unknown[];
	clientEmails: readonly unknown[];
	smsAllowed: boolean;
}

/** Shown after a sample quote: a preview of the client's view, and a button to send it to oneself. */
export function ResendOverlay({
	showOverlay,
	quoteId,
	clientId,
	propertyId,
	clientPhones,
	clientEmails,
	smsAllowed,
}: ResendOverlayProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const sheet = useRef<BottomSheetHandle>(null);
	useEffect(() => {
		if (showOverlay) sheet.current?.open();
	}, [showOverlay]);

	function send() {
		const message = {
			attachmentId: quoteId,
			clientId,
			propertyIds: propertyId ? [propertyId] : undefined,
		};
		const byText = smsAllowed && (clientPhones.length > 0 || clientEmails.length === 0);
		if (byText) open(SEND_BY_SMS_ROUTE, { ...message, messageType: SmsMessageTemplate.QUOTE_SENT });
		else
			open(SEND_BY_EMAIL_ROUTE, {
				...message,
				emailType: EmailTypes.QUOTE_SENT,
				workflowObjectId: quoteId,
			});
		sheet.current?.close();
	}

	const tile = (icon: IconName, text: string) => (
		<View style={styles.tile}>
			<Icon name={icon} size="large" color="interactive" />
			<Text align="center">{text}</Text>
		</View>
	);
	return (
		<BottomSheet ref={sheet}>
			<View style={styles.content}>
				<Heading level="heading" align="center">
					{formatMessage(messages.resendHeader)}
				</Heading>
				<View style={styles.arrow}>
					<Svg width={80} height={32} viewBox="0 0 80 32" fill="none">
						<Path
							d="M4 8c18 18 48 20 68 6M60 8l13 5-5 13"
							stroke="#84EA00"
							strokeWidth={4.876}
							strokeLinecap="round"
						/>
					</Svg>
				</View>
				<View style={styles.tiles}>
					{tile("signature", formatMessage(messages.collectSignatureApproveText))}
					{tile("recurring", formatMessage(messages.scheduleJobsFromQuoteText))}
				</View>
				<Button label={formatMessage(messages.sendSampleQuote)} onPress={send} />
			</View>
		</BottomSheet>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-base"], padding: tokens["space-base"] },
	arrow: { alignSelf: "center" },
	tiles: { flexDirection: "row", columnGap: tokens["space-base"] },
	tile: { flex: 1, alignItems: "center", gap: tokens["space-small"] },
}));
