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
import { JobsToInvoice } from "./components/JobsToInvoice";
import { LineItems } from "./components/LineItems";
import { Overview } from "./components/Overview";
import { ClientMessage, ContractDisclaimer } from "./components/Texts";
import { useClientReview } from "./components/useClientReview";
import { useClientTax } from "./components/useClientTax";
import { messages } from "./messages";

interface InvoiceCreateFormContentProps extends ClientBlockProps {
	/** The client that the form was opened with. The initial values include the client's tax. */
	knownClientId?: string;
	showReviewRequest: boolean;
}

/** All sections of the form, in the order of the screen. */
export const InvoiceCreateFormContent = memo(function InvoiceCreateFormContent({
	knownClientId,
	showReviewRequest,
	...client
}: InvoiceCreateFormContentProps) {
	const { formatMessage } = useIntl();
	return (
		<View style={styles.bands}>
			<Upkeep knownClientId={knownClientId} />
			<ClientBlock {...client} />
			<JobsToInvoice />
			<OverviewWithReview knownClientId={knownClientId} showReviewRequest={showReviewRequest} />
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

/** Updates that the form makes by itself while it is filled in. */
function Upkeep({ knownClientId }: { knownClientId?: string }) {
	useInvoiceCustomFieldsDefaultValues();
	useClientTax(knownClientId);
	return null;
}

function OverviewWithReview({
	knownClientId,
	showReviewRequest,
}: Pick<InvoiceCreateFormContentProps, "knownClientId" | "showReviewRequest">) {
	const isReviewLocked = useClientReview(knownClientId, showReviewRequest);
	return <Overview showReviewRequest={showReviewRequest} isReviewLocked={isReviewLocked} />;
}

const styles = StyleSheet.create({ bands: { gap: tokens["space-small"] } });
