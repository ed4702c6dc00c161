/*
 * Shows the recipients' field, and a Cc field once it is asked for, and suggests the client's
 * addresses for the text being typed. The chosen addresses live in the surrounding form as
 * recipients and ccEmails, while the unfinished text of each field is held by the caller. The
 * focused field decides which text the suggestions are made for and which list a tapped one joins.
 * Each change of a list goes to the form first and then to the caller's onChange.
 */
import { type ReactNode, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	RecipientInput,
	type RecipientOption,
	RecipientOptions,
	type TypedRecipient,
} from "@/components/RecipientInput";
import { buildThemedStyles, Divider, PressableRow, Text, useFormController } from "@/tessaline";
import { messages } from "./messages";
import { ReplyToSelect } from "./ReplyToSelect";
import type { ClientEmail, ReplyToOwner } from "./types";
import { useEmailOptions } from "./useEmailOptions";

interface EmailRecipientsProps {
	/**
	 * Text that isn't an address in the list yet. It is held outside, because the hook that
	 * supplies it also completes the recipients when the form is submitted.
	 */
	typedRecipient: TypedRecipient;
	typedCc: TypedRecipient;
	clientEmails: readonly ClientEmail[];
	replyToOptions: readonly ReplyToOwner[];
	/**
	 * Only names the person in the row that opens the Cc field. The choice itself is the form's
	 * replyToId.
	 */
	defaultReplyTo: ReplyToOwner | undefined;
	/** Called when somebody is added or removed. */
	onChange: () => void;
	children: ReactNode;
}

/** The recipients' fields. While the user types, the client's addresses replace the rest of the form. */
export function EmailRecipients({
	typedRecipient,
	typedCc,
	clientEmails,
	replyToOptions,
	defaultReplyTo,
	onChange,
	children,
}: EmailRecipientsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { field: toField } = useFormController({ name: "recipients", value: [] });
	const { field: ccField } = useFormController({ name: "ccEmails", value: [] });
	// Undefined while neither field has the focus.
	const [focusedField, setFocusedField] = useState<"to" | "cc">();
	// Is only ever set to true, so the Cc field stays once it has been opened.
	const [hasCcField, setHasCcField] = useState(false);
	// The fallback lets the code below spread the list and read its length when the field has no
	// value.
	const recipients: string[] = toField.value ?? [];
	const ccEmails: string[] = ccField.value ?? [];
	/** Whether there was no known address, so that one must be typed first. */
	const [startsEmpty] = useState(recipients.length === 0);
	// Without a focused field this is the recipients' text, but hasOptions is false then, so no
	// suggestions are shown for it.
	const focusedInput = focusedField === "cc" ? typedCc : typedRecipient;

	// Takes the whole new list, not just the added address, so removing an address goes through
	// here as well.
	function changeRecipients(addresses: string[]): void {
		toField.onChange(addresses);
		onChange();
	}

	function changeCcEmails(addresses: string[]): void {
		ccField.onChange(addresses);
		onChange();
	}

	// The addresses of both fields count as chosen, whichever one is being typed in: 2 recipients
	// and 1 Cc address make a list of 3.
	const chosenAddresses = [...recipients, ...ccEmails];
	const options = useEmailOptions(clientEmails, chosenAddresses, focusedInput.text);
	const hasOptions = focusedField !== undefined && options.length > 0;

	// Replaces the typed text with the tapped address. The text is emptied and the address goes to
	// the end of the focused field's list, so [a] becomes [a, b], while the other list stays as it
	// is.
	function addOption({ recipient }: RecipientOption): void {
		focusedInput.setText("");
		if (focusedField === "cc") changeCcEmails([...ccEmails, recipient]);
		else changeRecipients([...recipients, recipient]);
	}

	// Shared by both fields. Each adds its own onFocus, as that is what tells them apart.
	const inputProps = {
		observabilityLabel: "EMAIL",
		keyboardType: "email-address",
		accessibilityLabel: formatMessage(messages.searchAccessibilityLabel),
		accessibilityHint: formatMessage(messages.searchAccessibilityHint),
		// Leaving a field ends the suggestions, which brings the children back into view.
		onBlur: () => setFocusedField(undefined),
	} as const;
	// The Cc field takes the focus as soon as a press on its row mounts it. The choice of who gets
	// the reply appears along with it, but only if there are owners to choose from.
	return (
		<>
			<View style={styles.recipients}>
				<RecipientInput
					{...inputProps}
					label={formatMessage(messages.recipientInputLabel)}
					recipients={recipients}
					onChange={changeRecipients}
					typedRecipient={typedRecipient}
					requiredError={formatMessage(messages.recipientRequired)}
					autoFocus={startsEmpty}
					onFocus={() => setFocusedField("to")}
					testID="email:recipient-input"
				/>
				<View style={styles.divider}>
					<Divider />
				</View>
				{hasCcField ? (
					<>
						<RecipientInput
							{...inputProps}
							label={formatMessage(messages.ccInputLabel)}
							recipients={ccEmails}
							onChange={changeCcEmails}
							typedRecipient={typedCc}
							autoFocus
							onFocus={() => setFocusedField("cc")}
							testID="email:cc-input"
						/>
						{replyToOptions.length > 0 ? <ReplyToSelect options={replyToOptions} /> : null}
					</>
				) : (
					<PressableRow onPress={() => setHasCcField(true)} style={styles.addCc}>
						<Text variation="subdued">
							{defaultReplyTo
								? formatMessage(messages.addCcAndReplyTo, {
										replyToName: defaultReplyTo.name,
										replyToEmail: defaultReplyTo.email?.raw ?? "",
									})
								: formatMessage(messages.addCcOnly)}
						</Text>
					</PressableRow>
				)}
			</View>
			{hasOptions ? (
				<RecipientOptions
					header={formatMessage(messages.searchResultsHeader)}
					accessibilityLabel={formatMessage(messages.searchResultsAccessibilityLabel)}
					accessibilityHint={formatMessage(messages.searchResultsAccessibilityHint)}
					options={options}
					observabilityLabel="EMAIL"
					onPress={addOption}
				/>
			) : null}
			{/* Hidden but still mounted, so that its validation rules apply. */}
			<View style={hasOptions && styles.hidden}>{children}</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	recipients: { backgroundColor: tokens["color-surface"], marginBottom: tokens["space-small"] },
	hidden: { display: "none" },
	divider: { paddingLeft: tokens["space-base"] },
	addCc: {
		minHeight: 48,
		justifyContent: "center",
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
	},
}));
