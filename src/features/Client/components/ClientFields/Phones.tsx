import { useState } from "react";
import { useIntl } from "react-intl";
import { InputPhoneNumber } from "@/components/InputPhoneNumber";
import { Switch } from "@/tessaline";
import { newPhone, type PhoneEntry } from "../../utils/clientCreate";
import { ContactLabel } from "./ContactLabel";
import { type ContactFieldsProps, type ContactListProps, createContactList } from "./ContactList";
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
	const shown = <Value,>(value: Value) => (useControlledInputs ? value : undefined);
	return (
		<>
			<InputPhoneNumber
				name={`phones.${index}.number`}
				placeholder={formatMessage(messages.phoneNumber)}
				value={shown(phone.number)}
				defaultValue={phone.number}
				autoFocus={autoFocus && !phone.number}
				validations={isRequired ? { required: formatMessage(messages.required) } : undefined}
				testID="PhoneNumber"
				onChangeText={(number: string) => onChange?.({ ...phone, number })}
			/>
			<ContactLabel
				name={`phones.${index}.description`}
				label={messages.label}
				choices={LABELS}
				description={phone.description}
				useControlledInputs={useControlledInputs}
				onChange={(description) => onChange?.({ ...phone, description })}
			/>
			<Switch
				name={`phones.${index}.smsAllowed`}
				label={formatMessage(messages.receiveTextMsg)}
				value={shown(phone.smsAllowed)}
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

const PhoneList = createContactList<PhoneEntry>({
	icon: "phone",
	Fields: Phone,
	create: newPhone,
	messages,
	testIDs: ["AddPhoneNumber", "AddAnotherPhoneNumber"],
});

/** A client's phone numbers. */
export const Phones = ({
	phones,
	...props
}: ContactListProps<PhoneEntry> & { phones: readonly PhoneEntry[] }) => (
	<PhoneList rows={phones} {...props} />
);
