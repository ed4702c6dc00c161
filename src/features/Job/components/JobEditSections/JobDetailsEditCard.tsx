import { useIntl } from "react-intl";
import { CustomFieldFormField } from "@/components/CustomField";
import { SalespersonField } from "@/features/Salesperson";
import { RequestTrigger } from "@/graphql/enums";
import { Card, Content, InputNumber, InputText, Switch } from "@/tessaline";
import { useJobPermissions } from "../../hooks";
import { useShouldShowReviewRequest } from "../../hooks/useShouldShowReviewRequest";
import { detailsMessages as messages } from "./messages";

interface JobDetailsEditCardProps {
	/** The day of a scheduled review request. It can't be switched off any more. */
	nextDateToSendReviewSms: string | null | undefined;
}

/** Edits the job's title, salesperson and custom fields. */
export function JobDetailsEditCard({ nextDateToSendReviewSms }: JobDetailsEditCardProps) {
	const { formatMessage } = useIntl();
	const { canViewSalesperson } = useJobPermissions();
	const shouldShowReviewRequest = useShouldShowReviewRequest(RequestTrigger.JOB);
	const numberRequiredText = formatMessage(messages.jobNumberValidation);
	return (
		<Card>
			<Content childSpacing="none">
				<InputText
					name="title"
					placeholder={formatMessage(messages.jobTitlePlaceholder)}
					autoFocus
				/>
				<InputNumber
					name="jobNumber"
					placeholder={formatMessage(messages.jobNumberPlaceholder)}
					validations={{
						required: numberRequiredText,
						validate: (number) => /^\d+$/.test(String(number)) || numberRequiredText,
					}}
				/>
				{shouldShowReviewRequest ? (
					<Switch
						name="allowReviewRequest"
						label={formatMessage(messages.allowAutomatedReviewsTitle)}
						description={formatMessage(messages.allowReviewRequestDescription)}
						disabled={Boolean(nextDateToSendReviewSms)}
					/>
				) : null}
				{canViewSalesperson ? <SalespersonField hasCustomFields /> : null}
				<CustomFieldFormField wrapInContent />
			</Content>
		</Card>
	);
}
