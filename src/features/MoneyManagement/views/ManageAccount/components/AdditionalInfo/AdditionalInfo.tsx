import { type ReactNode, useRef } from "react";
import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { MONEY_MANAGEMENT_ROUTE, MONEY_MANAGEMENT_WEBVIEW_ROUTE, open } from "@/navigation/routes";
import {
	ActionItem,
	AutoLink,
	Button,
	Card,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	type IconName,
	Link,
	Text,
} from "@/tessaline";
import { CARD_NETWORK_ATM_LOCATOR, MONEY_HELP, SUPPORT_EMAIL } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { ATM_WITHDRAWAL_MAX_LIMIT } from "../../../../constants";
import { MoneyHomeTabScreenName } from "../../../MoneyHome/tabs";
import { messages } from "./messages";

interface ExplanationRowProps {
	name: "atm" | "complaint";
	itemID: string;
	icon: IconName;
	title: string;
	overlayTitle?: string;
	children: (close: () => void) => ReactNode;
}

/** A row that opens a sheet with an explanation. */
function ExplanationRow({
	name,
	itemID,
	icon,
	title,
	overlayTitle = title,
	children,
}: ExplanationRowProps) {
	const explanationOverlayRef = useRef<ContentOverlayHandle>(null);
	return (
		<>
			<Card testID={`${name}Section`}>
				<ActionItem
					testID={itemID}
					title={title}
					icon={icon}
					iconColor="greyBlue"
					onPress={() => explanationOverlayRef.current?.open()}
				/>
			</Card>
			<ContentOverlay
				ref={explanationOverlayRef}
				title={overlayTitle}
				showDismiss
				adjustToContentHeight
				isDraggable={false}
			>
				{children(() => explanationOverlayRef.current?.close())}
			</ContentOverlay>
		</>
	);
}

export function AdditionalInfo() {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	return (
		<>
			<ExplanationRow
				name="atm"
				itemID="atmWithdrawalItem"
				icon="payment"
				title={formatMessage(messages.atmWithdrawalTitle)}
				overlayTitle={formatMessage(messages.atmWithdrawalOverlayTitle)}
			>
				{(close) => (
					<Content>
						<Text>
							{formatMessage(messages.atmWithdrawalInformation)}
							<Link onPress={() => void openExternalUrl({ url: CARD_NETWORK_ATM_LOCATOR })}>
								{formatMessage(messages.atmHyperlinkCopy)}
							</Link>
						</Text>
						<Text level="textSupporting" variation="subdued">
							{formatMessage(messages.atmDisclaimerCopy, {
								maxATMWithdrawalLimit: formatCurrency(ATM_WITHDRAWAL_MAX_LIMIT),
							})}
						</Text>
						<Button
							label={formatMessage(messages.viewCardsButton)}
							onPress={() => {
								close();
								open(MONEY_MANAGEMENT_ROUTE, { tabScreen: MoneyHomeTabScreenName.CardListTab });
							}}
						/>
					</Content>
				)}
			</ExplanationRow>
			<Card testID="supportSection">
				<ActionItem
					testID="supportActionItem"
					title={formatMessage(messages.supportTitle)}
					icon="help"
					iconColor="greyBlue"
					onPress={() => open(MONEY_MANAGEMENT_WEBVIEW_ROUTE, { url: MONEY_HELP })}
				/>
			</Card>
			<ExplanationRow
				name="complaint"
				itemID="complaintsActionItem"
				icon="archive"
				title={formatMessage(messages.complaintsTitle)}
			>
				{() => (
					<Content>
						<AutoLink>
							{formatMessage(messages.complaintsMessage, { supportEmail: SUPPORT_EMAIL })}
						</AutoLink>
					</Content>
				)}
			</ExplanationRow>
		</>
	);
}
