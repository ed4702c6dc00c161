import { useRef } from "react";
import { useIntl } from "react-intl";
import { Keyboard } from "react-native";
import { AddFromContacts, type ImportedContact } from "@/components/AddFromContacts";
import { Form } from "@/components/Form";
import { Divider, type FormHandle } from "@/tessaline";
import { PermissionsCard } from "../../components/PermissionsCard";
import { UserContactDetailsCard } from "../../components/UserContactDetailsCard";
import { useUserCreate } from "../../hooks";
import { getDisplayPermissions } from "../../utils/permissionPresets";
import { messages } from "./messages";

interface UserCreateValues {
	name: string;
	emailAddress: string;
	phoneNumber: string;
}
const nobody: UserCreateValues = { name: "", emailAddress: "", phoneNumber: "" };

/** The values taken from a contact; a fax gets no text messages. */
const valuesOf = ({ firstName, lastName, phones, emails }: ImportedContact): UserCreateValues => ({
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
	const form = useRef<FormHandle<UserCreateValues>>(null);
	const { handleSubmit } = useUserCreate();

	const lastContact = useRef(nobody);
	const takeOver = (contact: ImportedContact) => {
		const values = valuesOf(contact);
		for (const name of Object.keys(nobody) as (keyof UserCreateValues)[]) {
			// A value that the contact lacks stays if it was typed, but not if it comes from the previous contact.
			const isTyped = form.current?.getValues(name) !== lastContact.current[name];
			if (!values[name] && isTyped) continue;
			form.current?.setValue(name, values[name], {
				shouldDirty: true,
				shouldValidate: Boolean(values[name]),
			});
		}
		lastContact.current = values;
	};
	return (
		<Form<UserCreateValues, string | undefined>
			formRef={form}
			initialValues={nobody}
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
				<AddFromContacts onContactSelected={takeOver} />
			</UserContactDetailsCard>
			<Divider size="largest" />
			{getDisplayPermissions(formatMessage).map((permissionSet) => (
				<PermissionsCard key={permissionSet.title} permissionSet={permissionSet} />
			))}
		</Form>
	);
}
