import { useIntl } from "react-intl";
import { CustomFieldFormField } from "@/components/CustomField";
import { useShouldShowReviewRequest } from "@/features/Job";
import { SalespersonField } from "@/features/Salesperson";
import { InvoiceStatusTypeEnum, RequestTrigger } from "@/graphql/enums";
import { Card, Content, InputDate, InputText, Switch } from "@/tessaline";
import { useInvoicePermissions } from "../../hooks";
import { InputInvoiceNumber } from "./InputInvoiceNumber";
import { messages } from "./messages";
import { SelectIssuedDate } from "./SelectIssuedDate";
import { SelectPaymentDue } from "./SelectPaymentDue";
import { useDerivedInvoiceDetailsState } from "./useDerivedInvoiceDetailsState";

interface InvoiceDetailsInputsCardProps {
	/** The account's default number of days to pay. */
	defaultNet: number;
	invoiceStatus?: InvoiceStatusTypeEnum;
	/** The day of a scheduled review request. It can't be switched off any more. */
	nextDateToSendReviewSms?: string | null;
}

/** The inputs for an invoice's title, dates and salesperson. */
export function InvoiceDetailsInputsCard({
	defaultNet,
	invoiceStatus = InvoiceStatusTypeEnum.DRAFT,
	nextDateToSendReviewSms = null,
}: InvoiceDetailsInputsCardProps) {
	const { formatMessage } = useIntl();
	const { canViewSalesperson } = useInvoicePermissions();
	const shouldShowReviewRequest = useShouldShowReviewRequest(RequestTrigger.INVOICE);
	const { showInvoiceNumber, showCustomDueDate, showCustomIssuedDate } =
		useDerivedInvoiceDetailsState();
	return (
		<Card>
			<Content childSpacing="none">
				<InputText
					name="invoiceTitle"
					placeholder={formatMessage(messages.placeholderInvoiceTitle)}
					autoFocus
					testID="invoiceTitleInput"
				/>
				{showInvoiceNumber ? <InputInvoiceNumber name="invoiceNumber" /> : null}
				{invoiceStatus === InvoiceStatusTypeEnum.DRAFT ? (
					<SelectIssuedDate
						selectorName="issuedDateSelector"
						customDateName="issuedDate"
						showCustom={showCustomIssuedDate}
					/>
				) : (
					<InputDate
						name="issuedDate"
						clearable="never"
						placeholder={formatMessage(messages.labelIssuedDate)}
						validations={{ required: formatMessage(messages.validationIssuedDate) }}
					/>
				)}
				<SelectPaymentDue
					selectorName="invoiceNet"
					customDateName="dueDate"
					defaultNet={defaultNet}
					showCustom={showCustomDueDate}
				/>
				{shouldShowReviewRequest ? (
					<Switch
						name="allowReviewRequest"
						label={formatMessage(messages.askForReview)}
						description={formatMessage(messages.askForReviewDescription)}
						disabled={nextDateToSendReviewSms !== null}
					/>
				) : null}
				{canViewSalesperson ? <SalespersonField hasCustomFields /> : null}
				<CustomFieldFormField wrapInContent />
			</Content>
		</Card>
	);
}
