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
	const sheetRef = useRef<BottomSheetHandle>(null);
	useEffect(() => {
		if (showOverlay) sheetRef.current?.open();
	}, [showOverlay]);

	function send() {
		const messageParams = {
			attachmentId: quoteId,
			clientId,
			propertyIds: propertyId ? [propertyId] : undefined,
		};
		const prefersSms = clientPhones.length > 0 || clientEmails.length === 0;
		if (smsAllowed && prefersSms) {
			open(SEND_BY_SMS_ROUTE, { ...messageParams, messageType: SmsMessageTemplate.QUOTE_SENT });
		} else {
			open(SEND_BY_EMAIL_ROUTE, {
				...messageParams,
				emailType: EmailTypes.QUOTE_SENT,
				workflowObjectId: quoteId,
			});
		}
		sheetRef.current?.close();
	}

	return (
		<BottomSheet ref={sheetRef}>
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
					<Tile icon="signature" text={formatMessage(messages.collectSignatureApproveText)} />
					<Tile icon="recurring" text={formatMessage(messages.scheduleJobsFromQuoteText)} />
				</View>
				<Button label={formatMessage(messages.sendSampleQuote)} onPress={send} />
			</View>
		</BottomSheet>
	);
}

/** One of the things that the client can do with a quote. */
function Tile({ icon, text }: { icon: IconName; text: string }) {
	const styles = useStyles();
	return (
		<View style={styles.tile}>
			<Icon name={icon} size="large" color="interactive" />
			<Text align="center">{text}</Text>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-base"], padding: tokens["space-base"] },
	arrow: { alignSelf: "center" },
	tiles: { flexDirection: "row", columnGap: tokens["space-base"] },
	tile: { flex: 1, alignItems: "center", gap: tokens["space-small"] },
}));
