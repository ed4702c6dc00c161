import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import { Card, Content } from "@/tessaline";
import { messages } from "./messages";
import { OwnAccountActions } from "./OwnAccountActions";
import { ProfileFields } from "./ProfileFields";
import { RoleInformation } from "./RoleInformation";
import type { EditedUser } from "./useEditedUser";
import { type ProfileValues, useProfileEdit } from "./useProfileEdit";

interface UserProfileEditProps {
	user: EditedUser;
	isRoleLoading: boolean;
	isEditingOwnProfile: boolean;
	onSubmitSuccess: () => void;
}

export function UserProfileEdit({
	user,
	isRoleLoading,
	isEditingOwnProfile,
	onSubmitSuccess,
}: UserProfileEditProps) {
	const { formatMessage } = useIntl();
	const { storedValues, bannerErrors, onSubmit, onSubmitError } = useProfileEdit(user);
	return (
		<Form<ProfileValues>
			record={user.id}
			initialValues={storedValues}
			bannerErrors={bannerErrors}
			saveButtonLabel={formatMessage(
				isEditingOwnProfile ? messages.saveButtonLabel : messages.saveManagedUserButtonLabel,
			)}
			showStickySaveButton
			onSubmit={onSubmit}
			onSubmitSuccess={onSubmitSuccess}
			onSubmitError={onSubmitError}
		>
			<Card>
				<Content>
					<ProfileFields
						storedValues={storedValues}
						isPhoneNumberLoaded={user.phone !== undefined}
					/>
					<RoleInformation permissionPreset={user.permissionPreset} isRoleLoading={isRoleLoading} />
				</Content>
			</Card>
			{isEditingOwnProfile ? <OwnAccountActions user={user} /> : null}
		</Form>
	);
}
