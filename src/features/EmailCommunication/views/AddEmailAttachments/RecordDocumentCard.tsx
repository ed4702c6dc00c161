/*
 * Shows the record's own document in a card, with a checkbox for the form's attachPdf value. A
 * press writes the value to the form, and the watched value then comes back as the new isChosen.
 * It needs a form provider above it, as both the reading and the writing go through the form's
 * context.
 */
import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { WorkflowObjectType } from "@/graphql/documents";
import { buildThemedStyles, Card, Heading } from "@/tessaline";
import { AssociatedDocument } from "../../components/AttachmentPreviews";
import type { WorkflowObject } from "../SendByEmail/workflowObject";
import type { AttachmentValues } from "./AddEmailAttachments";
import { messages } from "./messages";
import { SelectableRow } from "./SelectableRow";

interface RecordDocumentCardProps {
	workflowObject: WorkflowObject;
	/** Called when the document can't be shown. */
	onError: () => void;
}

/** The quote, invoice or form itself, as a document that can be attached. */
export function RecordDocumentCard({ workflowObject, onError }: RecordDocumentCardProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { setValue } = useFormContext<AttachmentValues>();
	// Subscribes to this one value, so that the checkbox follows each change of it.
	const attachPdf = useWatch<AttachmentValues, "attachPdf">({ name: "attachPdf" });
	// shouldDirty makes the choice count as an unsaved change, which setValue doesn't do by
	// itself.
	const changeAttachPdf = (isChosen: boolean) =>
		setValue("attachPdf", isChosen, { shouldDirty: true });
	// The e-mail of a filled-in form always has the form attached.
	const canRemoveDocument = workflowObject.type !== WorkflowObjectType.Form;
	return (
		<Card>
			<View style={styles.heading}>
				<Heading level="subHeading">
					{formatMessage(messages.pdfTitle, { type: workflowObject.type })}
				</Heading>
			</View>
			<SelectableRow
				text={workflowObject.defaultFileName}
				preview={<AssociatedDocument workflowObject={workflowObject} onError={onError} />}
				isChosen={attachPdf}
				onChange={canRemoveDocument ? changeAttachPdf : undefined}
			/>
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	heading: { paddingHorizontal: tokens["space-base"], paddingTop: tokens["space-base"] },
}));
