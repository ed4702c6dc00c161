import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Platform } from "react-native";
import { Form } from "@/components/Form";
import { FullScreenLoader } from "@/components/FullScreenLoader";
import { SESSION_NOT_CREATED, useAuth0Login } from "@/modules/Authentication/hooks";
import type { RequestErrors } from "@/modules/Authentication/requests";
import { useAuthenticationDispatch } from "@/modules/Authentication/state";
import { alerts } from "@/platform/alerts";
import { Content, Heading } from "@/tessaline";
import { recordEvent, SIGNUP, VIEWED_PAGE } from "@/utils/analytics";
import { recordErrorLog } from "@/utils/logging";
import { SignUpForm } from "../../components/SignUpForm";
import { EmailField, PasswordField } from "../../components/SignUpInputs";
import {
	type Connection,
	NO_CREDENTIALS,
	type SignUpValues,
	type SocialSignUpError,
	useAuth0SignUp,
	useHandleFormError,
	useSignUp,
} from "../../hooks";
import { messages } from "../../messages";
import { Auth0SignUpFooter } from "./Auth0SignUpFooter";

interface Props {
	/** Replaces "Create an account". */
	headerText?: string;
	attribution?: SignUpValues["attribution"];
}

/** Creates an account with an e-mail address and a password, or with Google or Apple. */
export function Auth0SignUpView({ headerText, attribution }: Props) {
	const { formatMessage } = useIntl();
	const [footerHeight, setFooterHeight] = useState(0);
	const [isSigningUp, setIsSigningUp] = useState(false);
	const source = useRef<"email" | Connection>(undefined);
	const { formUserErrors, formBannerErrors, clearErrors, handleSubmitError } = useHandleFormError();
	const { signUp } = useSignUp();
	const { signUp: signUpWith } = useAuth0SignUp();
	const { login, loading } = useAuth0Login();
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

	const handleSubmitSuccess = () => {
		recordEvent({
			name: SIGNUP,
			customAttributes: { using_auth0: true, source: source.current },
			sendToAmplitude: true,
		});
		dispatch({ type: "SIGN_UP_SUCCESS" });
	};

	const handleSocialError = ({ message, reason = message }: Partial<SocialSignUpError>) => {
		recordErrorLog("Auth0 social signup failed", { reason, source: source.current });
		// The user has closed the page.
		if (message === NO_CREDENTIALS) return;
		alerts.alert(
			formatMessage(messages.signUpErrorDefault),
			message === SESSION_NOT_CREATED ? formatMessage(messages.networkError) : message,
		);
	};

	const socialSignUp = async (connection: Connection) => {
		source.current = connection;
		setIsSigningUp(true);
		try {
			await signUpWith(connection);
			handleSubmitSuccess();
		} catch (error) {
			handleSocialError(error as SocialSignUpError);
		} finally {
			setIsSigningUp(false);
		}
	};

	const footer = (
		<Auth0SignUpFooter
			setFooterHeight={setFooterHeight}
			handleLoginPress={login}
			handleGoogleSignUpPress={() => socialSignUp("google-oauth2")}
			handleAppleSignUpPress={() => socialSignUp("apple")}
		/>
	);
	const isFooterInForm = Platform.OS !== "ios";
	return (
		<SignUpForm>
			{loading || isSigningUp ? <FullScreenLoader /> : null}
			<Form<SignUpValues>
				onBeforeSubmit={() => {
					source.current = "email";
					return true;
				}}
				onSubmit={(values) => {
					clearErrors();
					return signUp({ ...values, attribution });
				}}
				onSubmitSuccess={handleSubmitSuccess}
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
