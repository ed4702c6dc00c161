/*
 * Shows the quote details as one editable block inside a card. The title falls back to a label,
 * and the salesperson and custom fields appear only when there is something the user may see.
 */
import { useIntl } from "react-intl";
import { CustomFieldDisplay, type CustomFieldValue } from "@/components/CustomField";
import { EditableBlock } from "@/components/EditableBlock";
import { SalespersonDetail } from "@/features/Salesperson";
import { useAuthorize } from "@/providers/Authorization";
import { Card, Content } from "@/tessaline";
import { messages } from "./messages";

interface QuoteDetailsCardProps {
	/**
	 * Null, undefined and an empty string all give the placeholder label and the plus icon.
	 */
	title?: string | null;
	customFields?: readonly CustomFieldValue[];
	onEdit: () => void;
	/**
	 * Defaults to true; when false, the block gets no onEdit handler at all.
	 */
	canEdit?: boolean;
	/** The error of the form field that holds the details. */
	error?: string;
	/**
	 * Displayed only with the viewSalespersonAttribution permission. Null is still passed on to
	 * SalespersonDetail.
	 */
	salesperson?: { name: { full: string } } | null;
}

/** The quote's title, salesperson and custom fields. */
export function QuoteDetailsCard({
	title,
	customFields,
	onEdit,
	canEdit = true,
	error,
	salesperson,
}: QuoteDetailsCardProps) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const canViewSalesperson = can("viewSalespersonAttribution");
	// An empty list counts as no custom fields, so without the salesperson permission no Content
	// wrapper is rendered.
	const hasCustomFields = Boolean(customFields?.length);
	return (
		<Card testID="quoteDetailsCard" error={error}>
			<EditableBlock
				title={title || formatMessage(messages.jobTitleLabel)}
				icon={title ? "longArrowRight" : "plus2"}
				editLabel={formatMessage(messages.editLabel)}
				onEdit={canEdit ? onEdit : undefined}
				observability-label="QUOTE_NAME"
			>
				{canViewSalesperson || hasCustomFields ? (
					<Content spacing="none" childSpacing="small">
						{canViewSalesperson ? <SalespersonDetail salesperson={salesperson} /> : null}
						{customFields && hasCustomFields ? (
							<CustomFieldDisplay customFields={customFields} />
						) : null}
					</Content>
				) : null}
			</EditableBlock>
		</Card>
	);
}
