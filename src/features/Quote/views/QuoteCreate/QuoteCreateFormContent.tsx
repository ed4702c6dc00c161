import { memo } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { ContentSection } from "@/components/ContentSection";
import { useQuoteCustomFieldsDefaultValues } from "@/components/CustomField";
import { PaymentSettingsCard } from "@/components/PaymentSettingsCard";
import { useQuotePermissions } from "@/modules/CreateSources";
import { open, QUOTE_EDIT_PAYMENT_SETTINGS_ROUTE } from "@/navigation/routes";
import { tokens } from "@/tessaline";
import { Amounts } from "./components/Amounts";
import { ChoiceSets } from "./components/ChoiceSets";
import { ClientBlock, type ClientBlockProps } from "./components/ClientBlock";
import { LineItems } from "./components/LineItems";
import { PropertyTax } from "./components/PropertyTax";
import { QuoteCreateDetails } from "./components/QuoteCreateDetails";
import {
	ClientMessage,
	ContractDisclaimer,
	Files,
	Introduction,
	Reviews,
} from "./components/Sections";
import { useSetQuoteField, useWatchQuote } from "./formState";
import { messages } from "./messages";
import { useSectionsTreatment } from "./useSectionsTreatment";
import { useStoredCopies } from "./useStoredCopies";

/** All sections of the form, in the order of the screen. */
export const QuoteCreateFormContent = memo(function QuoteCreateFormContent(
	clientProps: ClientBlockProps,
) {
	const { formatMessage } = useIntl();
	const treatment = useSectionsTreatment();
	const hasAllSections = treatment === "wip";
	const hasIntroduction = hasAllSections || treatment === "on";
	return (
		<View style={styles.sections}>
			<AutomaticUpdates />
			<ClientBlock {...clientProps} />
			<ContentSection
				title={formatMessage(messages.overviewSectionTitle)}
				includeTopSpacing={false}
			>
				<QuoteCreateDetails />
				{hasIntroduction ? <Introduction /> : null}
			</ContentSection>
			<ContentSection
				title={formatMessage(messages.productServiceSectionTitle)}
				includeTopSpacing={false}
				contentSpacing="none"
			>
				<LineItems />
				<ChoiceSets />
				<Amounts />
				<PaymentSettings />
			</ContentSection>
			<ContentSection
				title={formatMessage(messages.additionalDetailsTitle)}
				includeTopSpacing={false}
			>
				{hasAllSections ? <Files name="quoteAttachmentsSection" /> : null}
				{hasAllSections ? <Files name="quoteImagesSection" /> : null}
				{hasAllSections ? <Reviews /> : null}
				<ClientMessage />
				<ContractDisclaimer />
			</ContentSection>
		</View>
	);
});

/** Updates that the form makes by itself while it is filled in. */
function AutomaticUpdates() {
	useQuoteCustomFieldsDefaultValues();
	useStoredCopies();
	return <PropertyTax />;
}

/** The payment methods for the deposit. */
function PaymentSettings() {
	const { allowPaymentToggling } = useQuotePermissions();
	const [acceptCreditCardPayment, acceptBankPayment, mandatoryPaymentMethodOnFile] = useWatchQuote({
		name: [
			"allowPortelloCreditCardPayments",
			"allowPortelloAchPayments",
			"mandatoryPaymentMethodOnFile",
		],
	});
	const setField = useSetQuoteField();
	if (!allowPaymentToggling) return null;
	const settings = { acceptCreditCardPayment, acceptBankPayment, mandatoryPaymentMethodOnFile };

	const openSettings = () =>
		open(QUOTE_EDIT_PAYMENT_SETTINGS_ROUTE, {
			...settings,
			async onSubmit({ allowPartialPayments: _, ...changes }) {
				for (const [name, value] of Object.entries(changes)) {
					setField(name as keyof typeof changes, value);
				}
			},
		});

	return (
		<PaymentSettingsCard objectName="Quote" {...settings} canEdit onEditPress={openSettings} />
	);
}

const styles = StyleSheet.create({ sections: { gap: tokens["space-small"] } });
