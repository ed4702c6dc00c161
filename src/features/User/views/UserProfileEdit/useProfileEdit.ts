import { useState } from "react";
import { useIntl } from "react-intl";
import { getBannerErrors, sendChanges } from "@/components/Form";
import { type FormBannerErrors, type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import type { UserEditMutationVariables } from "../../documents.generated";
import { useUserEdit } from "../../hooks";
import { messages } from "./messages";
import type { EditedUser } from "./useEditedUser";

export interface ProfileValues {
	name: string;
	emailAddress: string;
	phoneNumber: string;
}

type UserAttributes = UserEditMutationVariables["attributes"];

/** Contains only the changed details, since other users may have changed the rest. */
function attributesOf({ name, emailAddress, phoneNumber }: Partial<ProfileValues>): UserAttributes {
	const attributes: UserAttributes = {};
	if (name !== undefined) attributes.fullName = name;
	if (phoneNumber !== undefined) attributes.contactInfo = { phone: phoneNumber };
	if (emailAddress !== undefined)
		attributes.contactInfo = { ...attributes.contactInfo, email: emailAddress };
	return attributes;
}

/** The service refuses a new address or number for users with two-step verification. */
function getTwoFactorMessage({ contactInfo, twoFactorDetails }: EditedUser) {
	if (contactInfo?.verifiedPhone) return messages.serverTwoFactorError;
	if (twoFactorDetails?.temporaryPhone) return messages.serverTwoFactorErrorTempPhone;
	return undefined;
}

/** The form's initial values, its save of the changes, and its errors. */
export function useProfileEdit(user: EditedUser) {
	const { formatMessage } = useIntl();
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const { handleSubmit } = useUserEdit();
	const storedValues: ProfileValues = {
		name: user.name.full,
		emailAddress: user.email?.raw ?? "",
		phoneNumber: user.phone?.raw ?? "",
	};

	const onSubmit = sendChanges<ProfileValues, unknown>(({ changes }) => {
		setBannerErrors(undefined);
		return handleSubmit({ userId: user.id, attributes: attributesOf(changes) });
	});

	const onSubmitError = (error: FormSubmitError) => {
		const title = formatMessage(messages.serverValidationError);
		const twoFactorMessage = getTwoFactorMessage(user);
		if (error.errorType !== FormSubmitErrorType.UserError || !twoFactorMessage) {
			setBannerErrors(getBannerErrors(error, title));
			return;
		}
		const reasons = Object.entries(error.userErrors).map(([path, message]) => {
			const isContactDetail = /contactInfo|email|phone/i.test(path);
			return isContactDetail ? formatMessage(twoFactorMessage) : message;
		});
		// Both contact details may have been refused, for the same reason.
		const differentReasons = [...new Set(reasons)];
		setBannerErrors({ bannerError: { title, messages: differentReasons } });
	};

	return { storedValues, bannerErrors, onSubmit, onSubmitError };
}
