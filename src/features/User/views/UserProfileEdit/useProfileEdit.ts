import { useState } from "react";
import { useIntl } from "react-intl";
import { getBannerErrors, sendChanges } from "@/components/Form";
import { type FormBannerErrors, type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { useUserEdit } from "../../hooks";
import { messages } from "./messages";
import type { EditedUser } from "./UserProfileEdit";

export interface ProfileValues {
	name: string;
	emailAddress: string;
	phoneNumber: string;
}

const valuesOf = ({ name, email, phone }: EditedUser): ProfileValues => ({
	name: name.full,
	emailAddress: email?.raw ?? "",
	phoneNumber: phone?.raw ?? "",
});

/** The form's initial values, its save of the changes, and its errors. */
export function useProfileEdit(user: EditedUser) {
	const { formatMessage } = useIntl();
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const { handleSubmit } = useUserEdit();
	const stored = valuesOf(user);

	const onSubmit = sendChanges<ProfileValues, unknown>(({ name, emailAddress, phoneNumber }) => {
		setBannerErrors(undefined);
		const contactInfo = {
			...(phoneNumber !== undefined && { phone: phoneNumber }),
			...(emailAddress !== undefined && { email: emailAddress }),
		};
		const attributes = {
			...(name !== undefined && { fullName: name }),
			...(Object.keys(contactInfo).length > 0 && { contactInfo }),
		};
		return handleSubmit({ userId: user.id, attributes });
	});

	/** The service refuses a new address or number for users with two-step verification. */
	const twoFactorMessage = user.contactInfo?.verifiedPhone
		? messages.serverTwoFactorError
		: user.twoFactorDetails?.temporaryPhone
			? messages.serverTwoFactorErrorTempPhone
			: undefined;
	const onSubmitError = (error: FormSubmitError) => {
		const title = formatMessage(messages.serverValidationError);
		if (error.errorType !== FormSubmitErrorType.UserError || !twoFactorMessage)
			return setBannerErrors(getBannerErrors(error, title));
		const reasons = Object.entries(error.userErrors).map(([path, message]) =>
			/contactInfo|email|phone/i.test(path) ? formatMessage(twoFactorMessage) : message,
		);
		setBannerErrors({ bannerError: { title, messages: [...new Set(reasons)] } });
	};
	return { stored, bannerErrors, onSubmit, onSubmitError };
}
