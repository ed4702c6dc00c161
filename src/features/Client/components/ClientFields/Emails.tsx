import { useState } from "react";
import { useIntl } from "react-intl";
import { InputEmail } from "@/tessaline";
import { type EmailEntry, newEmail } from "../../utils/clientCreate";
import { ContactLabel } from "./ContactLabel";
import { type ContactFieldsProps, type ContactListProps, createContactList } from "./ContactList";
import { emailMessages as messages } from "./messages";
import { SetAsDefault } from "./SetAsDefault";

const LABELS = ["Main", "Work", "Personal", "Other"];

function Email({
	row: email,
	index,
	autoFocus,
	useControlledInputs = false,
	onChange,
	onPrimaryChange,
}: ContactFieldsProps<EmailEntry>) {
	const { formatMessage } = useIntl();
	// A stored address can be changed but not emptied; a new row left empty is dropped.
	const [isRequired] = useState(Boolean(email.address));
	return (
		<>
			<InputEmail
				name={`emails.${index}.address`}
				placeholder={formatMessage(messages.emailAddress)}
				value={useControlledInputs ? email.address : undefined}
				autoFocus={autoFocus && !email.address}
				validations={isRequired ? { required: formatMessage(messages.required) } : undefined}
				testID="EmailAddress"
				onChangeText={(address: string) => onChange?.({ ...email, address })}
			/>
			<ContactLabel
				name={`emails.${index}.description`}
				label={messages.label}
				choices={LABELS}
				description={email.description}
				useControlledInputs={useControlledInputs}
				onChange={(description) => onChange?.({ ...email, description })}
			/>
			{email.primary || useControlledInputs ? null : (
				<SetAsDefault
					label={formatMessage(messages.makeDefault)}
					description={formatMessage(messages.makeDefaultNote)}
					onPress={() => onPrimaryChange?.(email)}
				/>
			)}
		</>
	);
}

const EmailList = createContactList<EmailEntry>({
	icon: "email",
	Fields: Email,
	create: newEmail,
	messages,
	testIDs: ["AddEmail", "AddAnotherEmail"],
});

/** A client's e-mail addresses. */
export const Emails = ({
	emails,
	...props
}: ContactListProps<EmailEntry> & { emails: readonly EmailEntry[] }) => (
	<EmailList rows={emails} {...props} />
);
