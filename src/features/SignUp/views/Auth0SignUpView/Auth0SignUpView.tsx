import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { Platform } from "react-native";
import { Form } from "@/components/Form";
import { FullScreenLoader } from "@/components/FullScreenLoader";
import { useAuth0Login } from "@/modules/Authentication/hooks";
import type { RequestErrors } from "@/modules/Authentication/requests";
import { useAuthenticationDispatch } from "@/modules/Authentication/state";
import { Content, Heading } from "@/tessaline";
import { recordEvent, SIGNUP, VIEWED_PAGE } from "@/utils/analytics";
import { SignUpForm } from "../../components/SignUpForm";
import { EmailField, PasswordField } from "../../components/SignUpInputs";
import { type Connection, type SignUpValues, useHandleFormError, useSignUp } from "../../hooks";
import { messages } from "../../messages";
import { Auth0SignUpFooter } from "./Auth0SignUpFooter";
import { useSocialSignUp } from "./useSocialSignUp";

interface Props {
	/** Replaces "Create an account". */
	headerText?: string;
	attribution?: SignUpValues["attribution"];
}

/** Creates an account with an e-mail address and a password, or with Google or Apple. */
export function Auth0SignUpView({ headerText, attribution }: Props) {
	const { formatMessage } = useIntl();
	const [footerHeight, setFooterHeight] = useState(0);
	const { formUserErrors, formBannerErrors, clearErrors, handleSubmitError } = useHandleFormError();
	const { signUp } = useSignUp();
	const { login, loading: isLoggingIn } = useAuth0Login();
	const dispatch = useAuthenticationDispatch();

	useEffect(() => {
		recordEvent({
			name: VIEWED_PAGE,
			customAttributes: {
				source: "Sign Up",
				interaction: "Viewed first screen in setup wizard",
				using_auth0: true,
				// Analytics accept only texts, numbers and booleans.
				...(attribution && { attribution: JSON.stringify(attribution) }),
			},
			sendToAmplitude: true,
		});
	}, [attribution]);

	const handleSignedUp = (source: "email" | Connection) => {
		recordEvent({
			name: SIGNUP,
			customAttributes: { using_auth0: true, source },
			sendToAmplitude: true,
		});
		dispatch({ type: "SIGN_UP_SUCCESS" });
	};

	const { socialSignUp, isSigningUp } = useSocialSignUp(handleSignedUp);

	const footer = (
		<Auth0SignUpFooter
			setFooterHeight={setFooterHeight}
			handleLoginPress={login}
			handleGoogleSignUpPress={() => socialSignUp("google-oauth2")}
			handleAppleSignUpPress={() => socialSignUp("apple")}
		/>
	);
	// On Android the keyboard would lift a fixed footer into the space of the fields.
	const isFooterInForm = Platform.OS !== "ios";
	return (
		<SignUpForm>
			{isLoggingIn || isSigningUp ? <FullScreenLoader /> : null}
			<Form<SignUpValues>
				onSubmit={(values) => {
					clearErrors();
					return signUp({ ...values, attribution });
				}}
				onSubmitSuccess={() => handleSignedUp("email")}
				onSubmitError={handleSubmitError}
				bannerErrors={formBannerErrors}
				saveButtonLabel={formatMessage(messages.formSubmitButtonLabel)}
				saveButtonOffset={footerHeight}
				renderFooter={isFooterInForm ? footer : undefined}
			>
				<Auth0SignUpFormContent formUserErrors={formUserErrors} headerText={headerText} />
			</Form>
			{isFooterInForm ? null : footer}
		</SignUpForm>
	);
}

interface FormContentProps {
	formUserErrors?: RequestErrors;
	headerText?: string;
}

function Auth0SignUpFormContent({ formUserErrors, headerText }: FormContentProps) {
	const { formatMessage } = useIntl();
	return (
		<>
			<Content>
				<Heading level="title">{headerText ?? formatMessage(messages.signUpHeader)}</Heading>
			</Content>
			<Content childSpacing="none">
				<EmailField formUserErrors={formUserErrors} />
				<PasswordField />
			</Content>
		</>
	);
}
