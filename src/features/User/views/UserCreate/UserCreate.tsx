import { useRef } from "react";
import { useIntl } from "react-intl";
import { Keyboard } from "react-native";
import { AddFromContacts, type ImportedContact } from "@/components/AddFromContacts";
import { Form } from "@/components/Form";
import { Divider, type FormHandle } from "@/tessaline";
import { PermissionsCard } from "../../components/PermissionsCard";
import { UserContactDetailsCard } from "../../components/UserContactDetailsCard";
import { useUserCreate } from "../../hooks";
import { getDisplayPermissions } from "../../utils/displayPermissions";
import { messages } from "./messages";

interface UserCreateValues {
	name: string;
	emailAddress: string;
	phoneNumber: string;
}

const emptyValues: UserCreateValues = { name: "", emailAddress: "", phoneNumber: "" };

/** The values taken from a contact. The phone number must be able to receive texts, unlike that of a fax. */
const valuesOfContact = ({
	firstName,
	lastName,
	phones,
	emails,
}: ImportedContact): UserCreateValues => ({
	name: `${firstName} ${lastName}`.trim(),
	phoneNumber: phones?.find(({ smsAllowed }) => smsAllowed)?.number ?? "",
	emailAddress: emails?.[0]?.address ?? "",
});

interface UserCreateProps {
	/** Called with undefined if the service gave no id. */
	onSubmitSuccess: (userId: string | undefined) => void;
}

/** Invites a new member to the team. */
export function UserCreate({ onSubmitSuccess }: UserCreateProps) {
	const { formatMessage } = useIntl();
	const formRef = useRef<FormHandle<UserCreateValues>>(null);
	const { handleSubmit } = useUserCreate();

	const previousContactValuesRef = useRef(emptyValues);
	const fillInContact = (contact: ImportedContact) => {
		const contactValues = valuesOfContact(contact);
		for (const field of Object.keys(emptyValues) as (keyof UserCreateValues)[]) {
			const contactValue = contactValues[field];
			// A value that the contact lacks stays if it was typed, but not if it comes from the previous contact.
			const isTyped = formRef.current?.getValues(field) !== previousContactValuesRef.current[field];
			if (!contactValue && isTyped) continue;
			formRef.current?.setValue(field, contactValue, {
				shouldDirty: true,
				// An emptied field shouldn't show an error at once.
				shouldValidate: Boolean(contactValue),
			});
		}
		previousContactValuesRef.current = contactValues;
	};

	return (
		<Form<UserCreateValues, string | undefined>
			formRef={formRef}
			initialValues={emptyValues}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={({ name, emailAddress, phoneNumber }) => {
				Keyboard.dismiss();
				return handleSubmit({
					fullName: name,
					contactInfo: { phone: phoneNumber, email: emailAddress },
				});
			}}
			onSubmitSuccess={onSubmitSuccess}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<UserContactDetailsCard>
				<AddFromContacts onContactSelected={fillInContact} />
			</UserContactDetailsCard>
			<Divider size="largest" />
			{getDisplayPermissions(formatMessage).map((permissionSet) => (
				<PermissionsCard key={permissionSet.title} permissionSet={permissionSet} />
			))}
		</Form>
	);
}
