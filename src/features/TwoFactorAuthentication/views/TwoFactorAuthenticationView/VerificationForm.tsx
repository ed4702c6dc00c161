import { useState } from "react";
import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import {
	Button,
	buildThemedStyles,
	Content,
	type FormSubmitError,
	FormSubmitErrorType,
	Heading,
	InputText,
	scaleText,
	Text,
} from "@/tessaline";
import { HelpCenterLine } from "../../components/HelpCenterLine";
import {
	useForgetOn2FASuccess,
	useOn2FASuccess,
	useSubmitVerificationCodeRequest,
} from "../../hooks";
import { messages } from "./messages";
import { useCodeSending } from "./useCodeSending";

export interface VerificationFormProps {
	phoneNumber: string | undefined;
	isVerifyingNewPhone?: boolean;
}

interface Values {
	verificationCode: string;
}

const onlyDigits = (text = "") => text.replace(/\D/g, "");

export function VerificationForm({ phoneNumber, isVerifyingNewPhone }: VerificationFormProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const [fieldError, setFieldError] = useState<string>();
	const [bannerText, setBannerText] = useState<string>();
	const [isVerifyLimitReached, setIsVerifyLimitReached] = useState(false);
	const { submitVerificationCode, isTwoFactorVerified } = useSubmitVerificationCodeRequest();
	const { on2FASuccess } = useOn2FASuccess();
	useForgetOn2FASuccess();
	const { sendCode, isSending, hasSendingFailed } = useCodeSending(setBannerText);
	const isInputDisabled = isVerifyLimitReached || isTwoFactorVerified;

	const clearErrors = () => {
		setFieldError(undefined);
		setBannerText(undefined);
	};
	const handleSubmitError = (error?: FormSubmitError) => {
		// The form itself shows an alert for a network error.
		if (error?.errorType === FormSubmitErrorType.NetworkError) return;
		switch (error?.userErrors?.error_code) {
			case "CODE_EXPIRED":
				return setFieldError(formatMessage(messages.codeExpiredMessage));
			case "INVALID_CODE":
				return setFieldError(formatMessage(messages.codeInvalidMessage));
			case "VERIFY_LIMIT_REACHED":
				setIsVerifyLimitReached(true);
				return setBannerText(formatMessage(messages.verifyLimitReachedMessage));
			default:
				return setBannerText(formatMessage(messages.defaultErrorMessage));
		}
	};

	const lastFourDigits = onlyDigits(phoneNumber).slice(-4);
	return (
		<Form<Values>
			hasNothingToLose
			onBeforeSubmit={() => {
				clearErrors();
				return true;
			}}
			onSubmit={({ verificationCode }) => submitVerificationCode(verificationCode)}
			onSubmitSuccess={() => on2FASuccess()}
			onSubmitError={handleSubmitError}
			bannerErrors={bannerText ? { bannerError: { title: bannerText } } : undefined}
			saveButtonLabel={formatMessage(messages.verifyButtonLabel)}
			renderStickySection={(submit, label, isSubmitting) => (
				<Button label={label} onPress={submit} loading={isSubmitting} disabled={isInputDisabled} />
			)}
		>
			<Content childSpacing="small">
				<Heading level="title">
					{formatMessage(
						isVerifyingNewPhone
							? messages.tempPhoneVerificationHeader
							: messages.verificationHeader,
					)}
				</Heading>
				{hasSendingFailed ? null : (
					<Text>
						{isVerifyingNewPhone
							? formatMessage(messages.tempPhoneVerificationMessage, { lastFourDigits })
							: formatMessage(messages.verificationMessage, { lastFourDigits })}
					</Text>
				)}
			</Content>
			<Content childSpacing="small">
				<InputText
					name="verificationCode"
					placeholder={formatMessage(messages.verificationCodePlaceholder)}
					accessibilityLabel={formatMessage(messages.verificationCodeInputA11yLabel)}
					keyboard="number-pad"
					autoComplete="one-time-code"
					textContentType="oneTimeCode"
					transform={{ output: onlyDigits }}
					validations={{
						validate: (code?: string) =>
							code?.length === 6 || formatMessage(messages.validateVerificationCodeLength),
					}}
					invalid={fieldError}
					onChangeText={clearErrors}
					disabled={isInputDisabled}
					styleOverride={{ inputText: styles.code }}
				/>
				<Button
					label={formatMessage(messages.resendCode)}
					type="tertiary"
					size="small"
					onPress={() => {
						clearErrors();
						sendCode();
					}}
					loading={isSending}
					disabled={isInputDisabled}
				/>
				<HelpCenterLine
					info={formatMessage(messages.twoStepVerificationHelpCenterInfo)}
					linkText={formatMessage(messages.twoStepVerificationHelpCenterInfoLinkText)}
				/>
			</Content>
		</Form>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	code: {
		fontFamily: "inter-bold",
		textAlign: "center",
		...scaleText({ fontSize: tokens["typography--fontSize-largest"] }),
	},
}));
