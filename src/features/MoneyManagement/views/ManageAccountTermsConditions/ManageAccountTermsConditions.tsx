/*
 * Builds the terms page as an HTML string from translated messages and shows it in
 * DisclosureWebView. The bank and disclosure texts are the account screen's own messages and the
 * withdrawal text comes from the AdditionalInfo messages, so a change to one of those shows here
 * too.
 */
import { type IntlShape, useIntl } from "react-intl";
import { DisclosureWebView } from "@/components/DisclosureWebView";
import { useModalTitle } from "@/components/NavigationHeader";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { ATM_WITHDRAWAL_MAX_LIMIT } from "../../constants";
import { messages as cardMessages } from "../ManageAccount/components/AdditionalInfo/messages";
import { messages as accountMessages } from "../ManageAccount/messages";
import { messages } from "./messages";

/**
 * The limit arrives already formatted as currency and fills the placeholder in atmDisclaimerCopy.
 * The pre-line style keeps the line breaks of bankInformation, which HTML would otherwise collapse
 * into spaces.
 */
const manageAccountTermsConditions = (
	formatMessage: IntlShape["formatMessage"],
	maxATMWithdrawalLimit: string | undefined,
) => `
<div>
<h3>${formatMessage(accountMessages.bankInfoSection)}</h3><p style="white-space: pre-line">${formatMessage(accountMessages.bankInformation)}</p>
<h3>${formatMessage(accountMessages.disclosuresTitle)}</h3><p>${formatMessage(accountMessages.disclosuresMessage)}</p>
<h3>${formatMessage(cardMessages.atmWithdrawalTitle)}</h3><p>${formatMessage(cardMessages.atmDisclaimerCopy, { maxATMWithdrawalLimit })}</p>
</div>
`;

/** The terms for the account and its cards. They are part of the app, so that they can be read offline. */
export function ManageAccountTermsConditions() {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	// The same message labels the link in Footer, so link and title agree.
	useModalTitle(formatMessage(messages.termsAndConditions));
	return (
		<DisclosureWebView
			content={manageAccountTermsConditions(
				formatMessage,
				formatCurrency(ATM_WITHDRAWAL_MAX_LIMIT),
			)}
		/>
	);
}
