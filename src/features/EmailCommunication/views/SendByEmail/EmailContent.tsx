import { useContext, useEffect, useRef } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { MagicField } from "@/components/TextRewrite";
import { WorkflowObjectType } from "@/graphql/documents";
import { EmailTypes } from "@/graphql/enums";
import { useTrackFirstSending } from "@/hooks/useTrackFirstSending";
import { ADD_EMAIL_ATTACHMENTS_ROUTE, open } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import {
	ActionItem,
	buildThemedStyles,
	Card,
	Content,
	InputText,
	Switch,
	useFormController,
} from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { AttachmentPreviews } from "../../components/AttachmentPreviews";
import { AttachmentFilesContext } from "../../context";
import { messages } from "./messages";
import type { WorkflowObject } from "./workflowObject";

interface EmailContentProps {
	emailType: EmailTypes;
	workflowObject: WorkflowObject;
	/** Called when a document can't be shown. */
	onError: () => void;
}

/** Writes the ids of the chosen files into the form's field for them, so that new ones count as unsaved changes. */
function useFilesField(): void {
	const { files } = useContext(AttachmentFilesContext);
	const { field } = useFormController({ name: "files", value: [] });
	const fileIds = JSON.stringify([
		...files.deviceFiles.map(({ uuid }) => uuid),
		...files.attachmentNoteFiles.map(({ encodedId }) => encodedId),
	]);
	// biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the files updates the field
	useEffect(() => {
		if (fileIds !== JSON.stringify(field.value ?? [])) field.onChange(JSON.parse(fileIds));
	}, [fileIds]);
}

/** The subject and message, the attachments, and whether the sender gets a copy. */
export function EmailContent({ emailType, workflowObject, onError }: EmailContentProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const isInvoice = workflowObject.type === WorkflowObjectType.Invoice;
	const trackFirstSending = useTrackFirstSending(isInvoice ? "invoice" : "quote");
	const { can } = useAuthorize();
	const hasFixedText = can("viewMobilePOSPilot");
	// The text can't be blank or contain a payment card's number.
	const pciRule = usePciRule();
	// Reads the fields without binding them again, which would drop their rules.
	const { getValues } = useFormContext();
	const textAtFocusRef = useRef<string>(undefined);
	useFilesField();

	/** Tracks the first change of a text when its field is left. */
	const buildTrackingProps = (name: "subject" | "message", action: string) => ({
		onFocus() {
			textAtFocusRef.current = getValues(name);
		},
		onBlur() {
			if (getValues(name) !== textAtFocusRef.current) trackFirstSending(action);
		},
	});
	return (
		<View style={styles.cards}>
			<Card>
				<Content childSpacing="small">
					<InputText
						{...buildTrackingProps("subject", "Updated email subject")}
						name="subject"
						placeholder={formatMessage(messages.subjectContent)}
						disabled={hasFixedText}
						readonly={hasFixedText}
						validations={pciRule}
					/>
					<MagicField>
						<InputText
							{...buildTrackingProps("message", "Updated email message")}
							name="message"
							placeholder={formatMessage(messages.messageContent)}
							multiline
							disabled={hasFixedText}
							validations={{ ...pciRule, required: formatMessage(messages.messageRequired) }}
						/>
					</MagicField>
				</Content>
			</Card>
			{emailType === EmailTypes.BALANCE_ADJUSTMENT_RECEIPT_SENT ? null : (
				<Card>
					<ActionItem
						title={formatMessage(messages.attachmentsTitle)}
						actionIcon="add"
						onPress={() => {
							trackFirstSending("Clicked attachments");
							open(ADD_EMAIL_ATTACHMENTS_ROUTE, { workflowObject });
						}}
					/>
					<AttachmentPreviews workflowObject={workflowObject} onError={onError} />
				</Card>
			)}
			<Card>
				<View style={styles.copy}>
					<Switch
						name="sendCopy"
						label={formatMessage(messages.sendCopy)}
						onValueChange={() => trackFirstSending("Clicked send me a copy")}
					/>
				</View>
			</Card>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	cards: { rowGap: tokens["space-small"] },
	copy: { paddingHorizontal: tokens["space-base"] },
}));
