import { type ReactNode, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	RecipientInput,
	type RecipientOption,
	RecipientOptions,
	type TypedRecipient,
	useRoleLabel,
} from "@/components/RecipientInput";
import {
	buildThemedStyles,
	Divider,
	Option,
	PressableRow,
	Select,
	Text,
	useFormController,
} from "@/tessaline";
import { toSearchableText } from "@/utils/format";
import { messages } from "./messages";
import type { ClientEmail, ReplyToOwner } from "./SendByEmail";

interface EmailRecipientsProps {
	to: TypedRecipient;
	cc: TypedRecipient;
	clientEmails: readonly ClientEmail[];
	replyToOptions: readonly ReplyToOwner[];
	defaultReplyTo: ReplyToOwner | undefined;
	/** Called when somebody is added or removed. */
	onChange: () => void;
	children: ReactNode;
}

const nameOf = ({ contact, client }: ClientEmail) =>
	contact ? [contact.firstName, contact.lastName].filter(Boolean).join(" ") : (client?.name ?? "");

/** Matches the address or the name, also if the name is typed without spaces. */
function fits(email: ClientEmail, text: string): boolean {
	const wanted = toSearchableText(text);
	const name = toSearchableText(nameOf(email));
	return [email.address.toLowerCase(), name, name.replaceAll(" ", "")].some((one) =>
		one.includes(wanted),
	);
}

/** The recipients' fields. While the user types, the client's addresses replace the rest of the form. */
export function EmailRecipients({
	to,
	cc,
	clientEmails,
	replyToOptions,
	defaultReplyTo,
	onChange,
	children,
}: EmailRecipientsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { generateRoleLabel } = useRoleLabel();
	const { field: toField } = useFormController({ name: "recipients", value: [] });
	const { field: ccField } = useFormController({ name: "ccEmails", value: [] });
	const [focused, setFocused] = useState<"to" | "cc">();
	const [hasCc, setHasCc] = useState(false);
	const recipients: string[] = toField.value ?? [];
	/** Whether there was no known address, so that one must be typed first. */
	const [startsEmpty] = useState(recipients.length === 0);
	const ccEmails: string[] = ccField.value ?? [];
	const typed = focused === "cc" ? cc : to;
	const change = (field: typeof toField) => (addresses: string[]) => {
		field.onChange(addresses);
		onChange();
	};

	const options = clientEmails.flatMap((email): RecipientOption[] => {
		const { id, address, contact, client } = email;
		const isChosen = recipients.includes(address) || ccEmails.includes(address);
		if (isChosen || !fits(email, typed.text)) return [];
		const role = contact
			? generateRoleLabel(contact.role, false, contact.isBillingContact)
			: generateRoleLabel(client?.role, true, Boolean(client?.isBillingContact));
		return [{ id, recipient: address, name: nameOf(email), details: [role, address] }];
	});
	const hasOptions = focused !== undefined && options.length > 0;
	const choose = ({ recipient }: RecipientOption) => {
		typed.setText("");
		if (focused === "cc") change(ccField)([...ccEmails, recipient]);
		else change(toField)([...recipients, recipient]);
	};
	const common = {
		observabilityLabel: "EMAIL",
		keyboardType: "email-address",
		accessibilityLabel: formatMessage(messages.searchAccessibilityLabel),
		accessibilityHint: formatMessage(messages.searchAccessibilityHint),
		onBlur: () => setFocused(undefined),
	} as const;
	return (
		<>
			<View style={styles.band}>
				<RecipientInput
					{...common}
					label={formatMessage(messages.recipientInputLabel)}
					recipients={recipients}
					onChange={change(toField)}
					typedRecipient={to}
					requiredError={formatMessage(messages.recipientRequired)}
					autoFocus={startsEmpty}
					onFocus={() => setFocused("to")}
					testID="email:recipient-input"
				/>
				<View style={styles.line}>
					<Divider />
				</View>
				{hasCc ? (
					<>
						<RecipientInput
							{...common}
							label={formatMessage(messages.ccInputLabel)}
							recipients={ccEmails}
							onChange={change(ccField)}
							typedRecipient={cc}
							autoFocus
							onFocus={() => setFocused("cc")}
							testID="email:cc-input"
						/>
						{replyToOptions.length > 0 ? (
							<View style={styles.replyTo}>
								<Select
									name="replyToId"
									label={formatMessage(messages.selectReplyTo)}
									testID="email:reply-to-input:card"
								>
									{replyToOptions.map(({ id, name, email }) => (
										<Option key={id} value={id}>
											{email?.raw ? `${name} (${email.raw})` : name}
										</Option>
									))}
								</Select>
							</View>
						) : null}
					</>
				) : (
					<PressableRow onPress={() => setHasCc(true)} style={styles.add}>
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
					onPress={choose}
				/>
			) : null}
			{/* Hidden but still mounted, so that its validation rules apply. */}
			<View style={hasOptions && styles.hidden}>{children}</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	band: { backgroundColor: tokens["color-surface"], marginBottom: tokens["space-small"] },
	hidden: { display: "none" },
	line: { paddingLeft: tokens["space-base"] },
	add: {
		minHeight: 48,
		justifyContent: "center",
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
	},
	replyTo: { padding: tokens["space-base"], paddingTop: tokens["space-small"] },
}));
