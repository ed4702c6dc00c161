import { memo } from "react";
import { useIntl } from "react-intl";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { ContentSection } from "@/components/ContentSection";
import { CustomFieldFormField } from "@/components/CustomField";
import { SalespersonField } from "@/features/Salesperson";
import { useAccountContext } from "@/providers/Account";
import { Card, Content, InputText, Switch } from "@/tessaline";
import {
	InputInvoiceNumber,
	SelectIssuedDate,
	SelectPaymentDue,
	useDerivedInvoiceDetailsState,
} from "../../../components/InvoiceDetailsInputs";
import { useInvoicePermissions } from "../../../hooks";
import { useWatchInvoice } from "../formState";
import { messages } from "../messages";
import { useAnalytics } from "../useAnalytics";

interface OverviewProps {
	showReviewRequest: boolean;
	/** The client was asked for a review recently. */
	isReviewLocked: boolean;
}

/** The invoice's title, dates and custom fields. */
export const Overview = memo(function Overview({
	showReviewRequest,
	isReviewLocked,
}: OverviewProps) {
	const { formatMessage } = useIntl();
	const { logInteractWithOverview } = useAnalytics();
	const { defaultInvoiceNet = 30 } = useAccountContext().account;
	const { showInvoiceNumber, showCustomDueDate, showCustomIssuedDate } =
		useDerivedInvoiceDetailsState();
	return (
		<ContentSection title={formatMessage(messages.overviewSection)} includeTopSpacing={false}>
			<Card>
				<Content childSpacing="small">
					<InputText
						name="subject"
						placeholder={formatMessage(messages.placeholderInvoiceTitle)}
						testID="invoiceSubjectInput"
						onFocus={() => logInteractWithOverview("title")}
					/>
					{showInvoiceNumber ? <InputInvoiceNumber name="invoiceNumber" /> : null}
					<SelectIssuedDate
						selectorName="issuedDateSelector"
						customDateName="issuedDate"
						showCustom={showCustomIssuedDate}
						onSelectOption={logInteractWithOverview}
					/>
					<SelectPaymentDue
						selectorName="invoiceNet"
						customDateName="dueDate"
						defaultNet={defaultInvoiceNet}
						showCustom={showCustomDueDate}
						onSelectOption={logInteractWithOverview}
					/>
					{showReviewRequest ? (
						<Switch
							name="sendReviewRequest"
							label={formatMessage(messages.askForReview)}
							description={formatMessage(messages.askForReviewDescription)}
							disabled={isReviewLocked}
						/>
					) : null}
				</Content>
			</Card>
			<SalespersonAndCustomFields />
		</ContentSection>
	);
});

/** The salesperson and the custom fields. */
function SalespersonAndCustomFields() {
	const { canViewSalesperson } = useInvoicePermissions();
	const [customFields] = useWatchInvoice({ name: ["customFields"] });
	const hasCustomFields = customFields.length > 0;
	if (!canViewSalesperson && !hasCustomFields) return null;
	return (
		<AfterFirstFrame>
			{() => (
				<Card>
					<Content childSpacing="small">
						{canViewSalesperson ? <Salesperson hasCustomFields={hasCustomFields} /> : null}
						{hasCustomFields ? <CustomFields createForm /> : null}
					</Content>
				</Card>
			)}
		</AfterFirstFrame>
	);
}

// Memoised, since there may be a thousand users to choose from.
const Salesperson = memo(SalespersonField);
const CustomFields = memo(CustomFieldFormField);
