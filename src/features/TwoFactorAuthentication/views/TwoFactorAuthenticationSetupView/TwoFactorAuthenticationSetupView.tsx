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
import { useSetupClaim } from "./useSetupClaim";

interface Values {
	phone: string;
}

/** The service's message for a number that can't get text messages. It sends no code by which to tell this refusal. */
const INVALID_PHONE_ERROR = "A valid mobile phone number is required";

/** Asks for the phone number of the second factor, and has it verified. */
export function TwoFactorAuthenticationSetupView({ phoneNumber = "" }: { phoneNumber?: string }) {
	const { formatMessage } = useIntl();
	const formRef = useRef<FormHandle<Values>>(null);
	const [fieldError, setFieldError] = useState<string>();
	const [bannerText, setBannerText] = useState<string>();
	const isMounted = useIsMounted();
	const { waitForClaim, discardClaim } = useSetupClaim();
	const { setTemporaryPhone } = useSetTemporaryTwoFactorPhoneMutation();
	const { setOn2FASuccess, on2FASuccess } = useOn2FASuccess();
	const isSetup = true;
	useForgetOn2FASuccess(isSetup);

	const { enableTwoFactorAuthentication } = useEnableTwoFactorAuthentication({
		onSuccess: () => on2FASuccess(formRef.current?.getValues("phone"), isSetup),
		onError: (message) => {
			recordErrorLog(`Error enabling two factor authentication: ${message}`);
			if (!isMounted()) return;
			// The user is still on the code's screen, which lies above this one.
			open(TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE);
			setBannerText(formatMessage(messages.defaultErrorMessage));
		},
	});

	const clearErrors = () => {
		setFieldError(undefined);
		setBannerText(undefined);
	};
	const openCodeScreen = () => {
		discardClaim();
		formRef.current?.reset(formRef.current.getValues());
		// Without `isSetup`, since the code's screen runs this. What follows the setup is run by `enableTwoFactorAuthentication`.
		setOn2FASuccess(enableTwoFactorAuthentication);
		open(TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE);
	};
	const handleSubmitError = ({ message }: Error) => {
		if (message === INVALID_PHONE_ERROR)
			setFieldError(formatMessage(messages.validPhoneNumberRequired));
		else setBannerText(formatMessage(messages.serverTwoFactorErrorTempPhone));
	};

	return (
		<Form<Values>
			formRef={formRef}
			initialValues={{ phone: phoneNumber }}
			onBeforeSubmit={() => {
				clearErrors();
				return true;
			}}
			onSubmit={async ({ phone }) => {
				await waitForClaim();
				await setTemporaryPhone(phone);
			}}
			onSubmitSuccess={openCodeScreen}
			onSubmitError={handleSubmitError}
			bannerErrors={bannerText ? { bannerError: { title: bannerText } } : undefined}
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
