import { memo, useState } from "react";
import { useIntl } from "react-intl";
import { InputPhoneNumber } from "@/components/InputPhoneNumber";
import { Switch } from "@/tessaline";
import { newPhone, type PhoneEntry } from "../../utils/clientCreate";
import { ContactLabel } from "./ContactLabel";
import {
	type ContactFieldsProps,
	type ContactKind,
	ContactList,
	type ContactListProps,
} from "./ContactList";
import { phoneMessages as messages } from "./messages";
import { SetAsDefault } from "./SetAsDefault";

const LABELS = ["Main", "Work", "Mobile", "Home", "Fax", "Other"];

function Phone({
	row: phone,
	index,
	autoFocus,
	useControlledInputs = false,
	onChange,
	onPrimaryChange,
}: ContactFieldsProps<PhoneEntry>) {
	const { formatMessage } = useIntl();
	// A stored number can be changed but not emptied; a new row left empty is dropped.
	const [isRequired] = useState(Boolean(phone.number));
	return (
		<>
			<InputPhoneNumber
				name={`phones.${index}.number`}
				placeholder={formatMessage(messages.phoneNumber)}
				value={useControlledInputs ? phone.number : undefined}
				defaultValue={phone.number}
				autoFocus={autoFocus && !phone.number}
				validations={isRequired ? { required: formatMessage(messages.required) } : undefined}
				testID="PhoneNumber"
				onChangeText={(number: string) => onChange?.({ ...phone, number })}
			/>
			<ContactLabel
				name={`phones.${index}.description`}
				title={messages.label}
				standardLabels={LABELS}
				selectedLabel={phone.description}
				isControlled={useControlledInputs}
				onChange={(description) => onChange?.({ ...phone, description })}
			/>
			<Switch
				name={`phones.${index}.smsAllowed`}
				label={formatMessage(messages.receiveTextMsg)}
				value={useControlledInputs ? phone.smsAllowed : undefined}
				defaultValue={phone.smsAllowed}
				onValueChange={(smsAllowed) => onChange?.({ ...phone, smsAllowed })}
			/>
			{phone.primary || useControlledInputs ? null : (
				<SetAsDefault
					label={formatMessage(messages.makeDefault)}
					description={formatMessage(messages.makeDefaultNote)}
					onPress={() => onPrimaryChange?.(phone)}
				/>
			)}
		</>
	);
}

const PHONE_KIND: ContactKind<PhoneEntry> = {
	icon: "phone",
	Fields: Phone,
	createEntry: newPhone,
	messages,
	testIDs: { add: "AddPhoneNumber", addAnother: "AddAnotherPhoneNumber" },
};

/** A client's phone numbers. */
export const Phones = memo(function Phones({
	phones,
	...props
}: ContactListProps<PhoneEntry> & { phones: readonly PhoneEntry[] }) {
	return <ContactList kind={PHONE_KIND} rows={phones} {...props} />;
});
