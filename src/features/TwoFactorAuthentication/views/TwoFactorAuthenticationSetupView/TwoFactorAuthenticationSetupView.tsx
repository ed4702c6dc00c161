import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Platform } from "react-native";
import { Form } from "@/components/Form";
import { InputPhoneNumber } from "@/components/InputPhoneNumber";
import { useIsMounted } from "@/hooks/useIsMounted";
import {
	open,
	TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE,
	TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE,
} from "@/navigation/routes";
import { Content, type FormHandle, Heading, Text } from "@/tessaline";
import { recordErrorLog } from "@/utils/logging";
import { HelpCenterLine } from "../../components/HelpCenterLine";
import {
	useEnableTwoFactorAuthentication,
	useForgetOn2FASuccess,
	useOn2FASuccess,
	useSetTemporaryTwoFactorPhoneMutation,
} from "../../hooks";
import { messages } from "./messages";
import { useClaim } from "./useClaim";

interface Values {
	phone: string;
}

/** The service's message for a number that can't get text messages. */
const INVALID_PHONE = "A valid mobile phone number is required";

/** Asks for the phone number of the second factor, and has it verified. */
export function TwoFactorAuthenticationSetupView({ phoneNumber = "" }: { phoneNumber?: string }) {
	const { formatMessage } = useIntl();
	const form = useRef<FormHandle<Values>>(null);
	const [fieldError, setFieldError] = useState<string>();
	const [banner, setBanner] = useState<string>();
	const isMounted = useIsMounted();
	const { claimed, giveUpClaim } = useClaim();
	const { setTemporaryPhone } = useSetTemporaryTwoFactorPhoneMutation();
	const { setOn2FASuccess, on2FASuccess } = useOn2FASuccess();
	useForgetOn2FASuccess(true);

	const { enableTwoFactorAuthentication } = useEnableTwoFactorAuthentication({
		onSuccess: () => on2FASuccess(form.current?.getValues("phone"), true),
		onError: (message) => {
			recordErrorLog(`Error enabling two factor authentication: ${message}`);
			if (!isMounted()) return;
			// The user is still on the code's screen, which lies above this one.
			open(TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE);
			setBanner(formatMessage(messages.defaultErrorMessage));
		},
	});

	const clearErrors = () => {
		setFieldError(undefined);
		setBanner(undefined);
	};
	const askForCode = () => {
		giveUpClaim();
		form.current?.reset(form.current.getValues());
		setOn2FASuccess(enableTwoFactorAuthentication);
		open(TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE);
	};
	const handleSubmitError = ({ message }: Error) =>
		message === INVALID_PHONE
			? setFieldError(formatMessage(messages.validPhoneNumberRequired))
			: setBanner(formatMessage(messages.serverTwoFactorErrorTempPhone));

	return (
		<Form<Values>
			formRef={form}
			initialValues={{ phone: phoneNumber }}
			onBeforeSubmit={() => {
				clearErrors();
				return true;
			}}
			onSubmit={async ({ phone }) => {
				await claimed();
				await setTemporaryPhone(phone);
			}}
			onSubmitSuccess={askForCode}
			onSubmitError={handleSubmitError}
			bannerErrors={banner ? { bannerError: { title: banner } } : undefined}
			saveButtonLabel={formatMessage(messages.sendCodeButtonLabel)}
		>
			<Content childSpacing="small">
				<Heading level="title">{formatMessage(messages.setupHeader)}</Heading>
				<Text>{formatMessage(messages.setupMessage)}</Text>
			</Content>
			<Content childSpacing="small">
				<InputPhoneNumber
					name="phone"
					placeholder={formatMessage(messages.phoneNumberPlaceholder)}
					testID={formatMessage(messages.phoneNumberPlaceholder)}
					autoFocus={Platform.OS !== "ios"}
					validations={{ required: formatMessage(messages.validatePhoneNumberLength) }}
					invalid={fieldError}
					onChangeText={() => setFieldError(undefined)}
				/>
				<HelpCenterLine
					info={formatMessage(messages.twoStepVerificationHelpCenterInfo)}
					linkText={formatMessage(messages.twoStepVerificationHelpCenterInfoLinkText)}
				/>
			</Content>
		</Form>
	);
}
