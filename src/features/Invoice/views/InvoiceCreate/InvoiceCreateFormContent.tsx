import { memo } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { ContentSection } from "@/components/ContentSection";
import { useInvoiceCustomFieldsDefaultValues } from "@/components/CustomField";
import { PaymentSettingsEditFormContent } from "@/features/PaymentSettings";
import { tokens } from "@/tessaline";
import { Amounts } from "./components/Amounts";
import { ClientBlock, type ClientBlockProps } from "./components/ClientBlock";
import { ClientMessage, ContractDisclaimer } from "./components/ClientTexts";
import { JobsToInvoice } from "./components/JobsToInvoice";
import { LineItems } from "./components/LineItems";
import { Overview } from "./components/Overview";
import { useClientReview } from "./components/useClientReview";
import { useClientTax } from "./components/useClientTax";
import { messages } from "./messages";
import type { InvoiceOfJob } from "./params";

interface InvoiceCreateFormContentProps extends ClientBlockProps {
	showReviewRequest: boolean;
	/** Opens an invoice that was made from a job in place of this form. */
	showInvoiceOfJob: (invoice: InvoiceOfJob) => void;
}

/** All sections of the form, in the order of the screen. */
export const InvoiceCreateFormContent = memo(function InvoiceCreateFormContent({
	showReviewRequest,
	showInvoiceOfJob,
	...client
}: InvoiceCreateFormContentProps) {
	const { formatMessage } = useIntl();
	return (
		<View style={styles.bands}>
			<AutomaticValues />
			<ClientBlock {...client} />
			<JobsToInvoice showInvoice={showInvoiceOfJob} />
			<OverviewWithReview showReviewRequest={showReviewRequest} />
			<ContentSection
				title={formatMessage(messages.productServiceSectionHeading)}
				includeTopSpacing={false}
				contentSpacing="none"
			>
				<LineItems />
				<Amounts />
			</ContentSection>
			<AfterFirstFrame>
				{() => (
					<>
						<ClientMessage />
						<ContractDisclaimer />
						<PaymentSettingsEditFormContent objectName="Invoice" />
					</>
				)}
			</AfterFirstFrame>
		</View>
	);
});

/** Fills in what depends on other fields. */
function AutomaticValues() {
	useInvoiceCustomFieldsDefaultValues();
	useClientTax();
	return null;
}

function OverviewWithReview({
	showReviewRequest,
}: Pick<InvoiceCreateFormContentProps, "showReviewRequest">) {
	const isReviewLocked = useClientReview(showReviewRequest);
	return <Overview showReviewRequest={showReviewRequest} isReviewLocked={isReviewLocked} />;
}

const styles = StyleSheet.create({ bands: { gap: tokens["space-small"] } });
