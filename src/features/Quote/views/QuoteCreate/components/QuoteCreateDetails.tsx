import { memo } from "react";
import { useIntl } from "react-intl";
import { CustomFieldFormField } from "@/components/CustomField";
import { isEligibleForWisetackFinancing } from "@/components/WiseTackFinanced";
import { SalespersonField } from "@/features/Salesperson";
import { useAuthorize } from "@/providers/Authorization";
import { Card, Content, InputText } from "@/tessaline";
import { useDerivedQuoteCreateFormState } from "../derivedState";
import { useWatchQuote } from "../formState";
import { messages } from "../messages";

/** The lender requires a title for the loan. */
function useIsTitleRequired(): boolean {
	const { can } = useAuthorize();
	const { total, depositAmount } = useDerivedQuoteCreateFormState();
	const [client] = useWatchQuote({ name: ["selectedClient"] });
	if (!can("viewWisetack")) return false;
	return isEligibleForWisetackFinancing(total, client?.isCompany ?? false, depositAmount);
}

/** The quote's title, salesperson and custom fields. */
export const QuoteCreateDetails = memo(function QuoteCreateDetails() {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const isTitleRequired = useIsTitleRequired();
	const [customFields] = useWatchQuote({ name: ["customFields"] });
	const hasCustomFields = customFields.length > 0;
	return (
		<Card>
			<Content childSpacing="small">
				<InputText
					name="title"
					placeholder={formatMessage(messages.jobTitle)}
					validations={{
						required: isTitleRequired && formatMessage(messages.jobTitleRequired),
					}}
				/>
				{can("viewSalespersonAttribution") ? (
					<SalespersonField hasCustomFields={hasCustomFields} />
				) : null}
				{hasCustomFields ? <CustomFieldFormField createForm /> : null}
			</Content>
		</Card>
	);
});
