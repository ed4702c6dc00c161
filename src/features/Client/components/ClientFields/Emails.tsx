import { memo, useState } from "react";
import { useIntl } from "react-intl";
import { InputEmail } from "@/tessaline";
import { type EmailEntry, newEmail } from "../../utils/clientCreate";
import { ContactLabel } from "./ContactLabel";
import {
	type ContactFieldsProps,
	type ContactKind,
	ContactList,
	type ContactListProps,
} from "./ContactList";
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
				title={messages.label}
				standardLabels={LABELS}
				selectedLabel={email.description}
				isControlled={useControlledInputs}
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

const EMAIL_KIND: ContactKind<EmailEntry> = {
	icon: "email",
	Fields: Email,
	createEntry: newEmail,
	messages,
	testIDs: { add: "AddEmail", addAnother: "AddAnotherEmail" },
};

/** A client's e-mail addresses. */
export const Emails = memo(function Emails({
	emails,
	...props
}: ContactListProps<EmailEntry> & { emails: readonly EmailEntry[] }) {
	return <ContactList kind={EMAIL_KIND} rows={emails} {...props} />;
});
