import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { getBannerErrors } from "@/components/Form";
import {
	type FormBannerErrors,
	type FormHandle,
	type FormSubmitError,
	FormSubmitErrorType,
} from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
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

/** The form's values, its save of what has changed, and what went wrong with it. */
export function useProfileEdit(user: EditedUser) {
	const { formatMessage } = useIntl();
	const formRef = useRef<FormHandle<ProfileValues>>(null);
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const { handleSubmit } = useUserEdit();
	const [initialValues] = useState(() => valuesOf(user));
	const { name, emailAddress, phoneNumber } = valuesOf(user);
	const stored = useLatest({ name, emailAddress, phoneNumber });

	// What arrives after the form has opened fills the fields that nobody has touched.
	const isFirst = useRef(true);
	useEffect(() => {
		if (!isFirst.current) formRef.current?.fillIn({ name, emailAddress, phoneNumber });
		isFirst.current = false;
	}, [name, emailAddress, phoneNumber]);

	const onSubmit = async (values: ProfileValues) => {
		setBannerErrors(undefined);
		const was = stored.current;
		const contactInfo = {
			...(values.phoneNumber !== was.phoneNumber && { phone: values.phoneNumber }),
			...(values.emailAddress !== was.emailAddress && { email: values.emailAddress }),
		};
		const attributes = {
			...(values.name !== was.name && { fullName: values.name }),
			...(Object.keys(contactInfo).length > 0 && { contactInfo }),
		};
		if (Object.keys(attributes).length) await handleSubmit({ userId: user.id, attributes });
	};

	/** The service refuses a new address or number of somebody who signs in in two steps. */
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
	return { formRef, initialValues, stored, bannerErrors, onSubmit, onSubmitError };
}
