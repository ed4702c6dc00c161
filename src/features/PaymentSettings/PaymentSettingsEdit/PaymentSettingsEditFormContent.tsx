import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import {
	BRISKO_PAYMENTS_HOME_ROUTE,
	BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
	open,
} from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import { Card, Content, FormField, Heading, Link, Switch, Text } from "@/tessaline";
import { BANK_PAYMENTS_HELP_CENTER } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { messages } from "./messages";

/** The form fields that these switches set. */
export interface PaymentSettingsValues {
	allowPortelloCreditCardPayments?: boolean;
	allowPortelloAchPayments?: boolean;
	allowPartialPayments?: boolean;
	mandatoryPaymentMethodOnFile?: boolean;
}

interface PaymentSettingsEditFormContentProps {
	objectName: "Invoice" | "Quote";
}

/** The payment methods that the account lets its users choose for each quote or invoice. */
export function PaymentSettingsEditFormContent({
	objectName,
}: PaymentSettingsEditFormContentProps) {
	const { formatMessage } = useIntl();
	const { account } = useAccountContext();
	const { allowPaymentToggling, allowAchPayments, briskoPaymentsEnabled } = account;
	const isInvoice = objectName === "Invoice";
	const hasPartialPayments = isInvoice && briskoPaymentsEnabled;
	if (!allowPaymentToggling && !hasPartialPayments) return null;
	return (
		<Card testID="paymentSettings">
			<Content childSpacing="small">
				<Heading level="subHeading">
					{formatMessage(messages.onlinePaymentSettingsHeader, { object: objectName })}
				</Heading>
				{allowPaymentToggling ? (
					<Switch
						name="allowPortelloCreditCardPayments"
						label={formatMessage(messages.creditCardPaymentsTitle)}
					/>
				) : null}
				{allowPaymentToggling && allowAchPayments ? (
					<>
						<Switch
							name="allowPortelloAchPayments"
							label={formatMessage(messages.bankPaymentsTitle)}
						/>
						{/* The limits of bank payments aren't described here: there is no text for them yet. */}
						<Link
							level="textSupporting"
							onPress={() => void openExternalUrl({ url: BANK_PAYMENTS_HELP_CENTER })}
						>
							{formatMessage(messages.learnMoreInTheHelpCenter)}
						</Link>
					</>
				) : null}
				{hasPartialPayments ? (
					<Switch
						name="allowPartialPayments"
						label={formatMessage(messages.partialPaymentsTitle)}
					/>
				) : null}
				{allowPaymentToggling && !isInvoice ? (
					<MethodOnFileSwitch allowAchPayments={allowAchPayments} />
				) : null}
				<DefaultsText objectName={objectName} />
			</Content>
		</Card>
	);
}

/**
 * Whether the client has to leave a payment method on file, which requires that cards or bank payments are accepted. If
 * the business has no bank payments, the form's value for them doesn't count.
 */
function MethodOnFileSwitch({ allowAchPayments }: { allowAchPayments: boolean }) {
	const { formatMessage } = useIntl();
	const { getValues } = useFormContext<PaymentSettingsValues>();
	const acceptsCardsOrBankPayments = (): boolean => {
		const { allowPortelloCreditCardPayments, allowPortelloAchPayments } = getValues();
		if (allowPortelloCreditCardPayments) return true;
		return allowAchPayments && Boolean(allowPortelloAchPayments);
	};
	return (
		<FormField
			name="mandatoryPaymentMethodOnFile"
			validations={{
				validate: (isOn: boolean | undefined) => {
					if (!isOn || acceptsCardsOrBankPayments()) return true;
					return formatMessage(messages.mandatoryPaymentMethodOnFileErrorText);
				},
			}}
		>
			{(field, error) => (
				<>
					<Switch
						value={Boolean(field.value)}
						onValueChange={field.onChange}
						label={formatMessage(messages.mandatoryPaymentMethodOnFileLabel)}
					/>
					{error?.message ? (
						<Text level="textSupporting" variation="error">
							{error.message}
						</Text>
					) : null}
				</>
			)}
		</FormField>
	);
}

/** The choice applies to this document only. Admins can change the defaults too. */
function DefaultsText({ objectName }: PaymentSettingsEditFormContentProps) {
	const { formatMessage } = useIntl();
	const { user } = useUserContext();
	const linkText = formatMessage(messages.linkText);
	return (
		<Text level="textSupporting" variation="subdued" selectable={false}>
			{formatMessage(messages.secondaryText, { object: objectName })}
			{user.admin ? (
				<Link
					level="textSupporting"
					onPress={() =>
						open(BRISKO_PAYMENTS_SET_UP_STACK_ROUTE, {
							screen: BRISKO_PAYMENTS_HOME_ROUTE,
							params: {},
						})
					}
				>
					{linkText}
				</Link>
			) : (
				linkText
			)}
		</Text>
	);
}
