/*
 * Shows a form for the quote details and hands only the changed values to the onSave from the
 * route parameters. The form calls save on submit and navigates back after success. Permissions
 * decide whether the salesperson field appears and whether the lender's title rule can apply.
 */
import { useIntl } from "react-intl";
import {
	CustomFieldFormField,
	type CustomFieldValue,
	changedCustomFields,
} from "@/components/CustomField";
import { Form, sendChanges } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { isEligibleForWisetackFinancing } from "@/components/WiseTackFinanced";
import { SalespersonField } from "@/features/Salesperson";
import { useDoubleSubmitGuard } from "@/hooks/useDoubleSubmitGuard";
import { navigateBack, useParams } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { Card, Content, InputText } from "@/tessaline";
import { editMessages as messages } from "./messages";

/**
 * The form's values. A field's `name`, such as "title", must match its key here.
 */
interface DetailsValues {
	title?: string;
	salespersonId?: string;
	customFields: readonly CustomFieldValue[];
}

/** Edits the title, the salesperson and the custom fields. The screen that opens it saves them. */
export const QuoteDetailsEdit = needsParams(["onSave"], () => {
	const { formatMessage } = useIntl();
	const {
		record,
		quoteDetails,
		wisetackEligibilityInfo: { quoteTotal, clientIsCompany, deposit },
		onSave,
		loading,
	} = useParams("QuoteDetailsEdit");
	useModalTitle(formatMessage(messages.QuoteDetailsEdit));
	// Used for two checks: the title rule and the salesperson field. A missing total, company flag
	// or deposit enters the eligibility test as 0, false and 0.
	const { can } = useAuthorize();
	const navigateBackOnce = useDoubleSubmitGuard(navigateBack);
	// The lender requires a title for the loan.
	const isTitleRequired =
		can("viewWisetack") &&
		isEligibleForWisetackFinancing(quoteTotal ?? 0, clientIsCompany ?? false, deposit ?? 0);

	const save = sendChanges<DetailsValues, unknown>(({ changes, valuesBefore }) => {
		const { customFields, ...otherChanges } = changes;
		// Without this exit, a title-only edit would go on to compare custom fields that did not
		// change. It calls onSave with just { title }.
		if (!customFields) return onSave(otherChanges);
		// Narrows the list by comparing it with the values before the edit, so onSave does not get
		// the whole list as it stands in the form.
		return onSave({
			...otherChanges,
			customFields: changedCustomFields(customFields, valuesBefore.customFields),
		});
	});

	// A null title starts as an empty string. When no title is required, `required` gets false
	// instead of a message.
	return (
		<Form<DetailsValues>
			record={record}
			initialValues={{
				title: quoteDetails.title ?? "",
				salespersonId: quoteDetails.salesperson?.id,
				customFields: quoteDetails.customFields,
			}}
			initialLoading={loading}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={save}
			onSubmitSuccess={() => navigateBackOnce()}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<Card>
				<Content childSpacing="none">
					<InputText
						name="title"
						placeholder={formatMessage(messages.placeholder)}
						autoFocus
						validations={{
							required: isTitleRequired && formatMessage(messages.jobTitleRequired),
						}}
					/>
					{can("viewSalespersonAttribution") ? <SalespersonField hasCustomFields /> : null}
					<CustomFieldFormField wrapInContent />
				</Content>
			</Card>
		</Form>
	);
});
