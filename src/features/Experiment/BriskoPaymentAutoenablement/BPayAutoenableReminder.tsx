import type { Ref } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { PaymentIcon } from "@/components/PaymentIcon";
import {
	buildThemedStyles,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	InlineLabel,
	Link,
	Text,
} from "@/tessaline";
import { CTA_CLICKED, CTA_DISMISSED, CTA_VIEWED, recordEvent } from "@/utils/analytics";
import { BPAY_SETUP } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { messages } from "./messages";

interface BPayAutoenableReminderProps {
	ref?: Ref<ContentOverlayHandle>;
	setUserSeenBPayAutoenableReminder: () => void;
	/** The account's plan, which sets the card rate. */
	planCode?: string;
}

const OVERLAY_NAME = "bpay_autoenable_reminder_content_overlay";
const trackReminder = (name: string, customAttributes: Record<string, string>) =>
	recordEvent({ name, customAttributes, sendToAmplitude: true });

function getCardRateMessage(planCode: string) {
	const lowerCaseCode = planCode.toLowerCase();
	const isLindenPlan = lowerCaseCode.includes("linden") && !lowerCaseCode.includes("basalt");
	return isLindenPlan ? messages.transactionRateLinden : messages.transactionRateBasalt;
}

/** A notice that clients can pay online now, and what that costs. */
export function BPayAutoenableReminder({
	ref,
	setUserSeenBPayAutoenableReminder,
	planCode = "",
}: BPayAutoenableReminderProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const openSettings = () => {
		trackReminder(CTA_CLICKED, { name: "Settings", source: OVERLAY_NAME });
		void openExternalUrl({ url: BPAY_SETUP });
	};
	return (
		<ContentOverlay
			ref={ref}
			title={formatMessage(messages.title)}
			showDismiss
			adjustToContentHeight
			onOpen={() => {
				trackReminder(CTA_VIEWED, { name: OVERLAY_NAME });
				setUserSeenBPayAutoenableReminder();
			}}
			onClose={() => trackReminder(CTA_DISMISSED, { name: OVERLAY_NAME })}
		>
			<Content>
				<Text>{formatMessage(messages.paragraph1)}</Text>
				<Text>
					{formatMessage(messages.paragraph2Part1)}
					<Link onPress={openSettings}>{formatMessage(messages.settingsLink)}</Link>
					{formatMessage(messages.paragraph2Part2)}
				</Text>
				<View style={styles.rates}>
					<InlineLabel color="green">{formatMessage(getCardRateMessage(planCode))}</InlineLabel>
					<InlineLabel color="green">{formatMessage(messages.achRate)}</InlineLabel>
				</View>
				<View style={styles.brands}>
					{["Visa", "MasterCard", "American Express"].map((brand) => (
						<PaymentIcon key={brand} brand={brand} />
					))}
				</View>
			</Content>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	rates: { alignItems: "flex-start", gap: tokens["space-small"] },
	brands: { flexDirection: "row", gap: tokens["space-small"] },
}));
