import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Platform, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Form } from "@/components/Form";
import { FullScreenLoader } from "@/components/FullScreenLoader";
import { useFinishSignIn, useLogin } from "@/modules/Authentication/hooks";
import { useParams } from "@/navigation/routes";
import { google } from "@/platform/google";
import type { Session } from "@/providers/Session";
import {
	buildThemedStyles,
	Content,
	FormSubmitErrorType,
	Heading,
	Text,
	useKeyboardVisibility,
} from "@/tessaline";
import { LOGIN, recordEvent, VIEWED_PAGE } from "@/utils/analytics";
import { recordErrorLog } from "@/utils/logging";
import { CredentialsFormContent } from "../../components/CredentialsFormContent";
import { LoginFooter } from "../../components/LoginFooter";
import { SubmitButton } from "../../components/SubmitButton";
import { useHandleFormError } from "../../hooks/useHandleFormError";
import { useSignInWithGoogle } from "../../hooks/useSignInWithGoogle";
import { messages } from "../../messages";

interface Credentials {
	email: string;
	password: string;
}

/** Signs in with address and password, or with Google. */
export function LoginView() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { left, right, bottom } = useSafeAreaInsets();
	const { acceptedInvitation } = useParams("Login");
	const [footerHeight, setFooterHeight] = useState(0);
	const { isKeyboardVisible } = useKeyboardVisibility();
	const { formUserErrors, formBannerErrors, clearErrors, handleSubmitError } = useHandleFormError();
	const login = useLogin();
	const finishSignIn = useFinishSignIn();
	const { signInWithGoogle } = useSignInWithGoogle();
	const [isStartingGoogle, setIsStartingGoogle] = useState(false);
	const submit = useRef<() => void>(null);

	useEffect(() => {
		recordEvent({
			name: VIEWED_PAGE,
			customAttributes: {
				source: "login",
				interaction: "Viewed Login screen",
				using_auth0: false,
			},
			sendToAmplitude: true,
		});
	}, []);

	const signIn = async ({ email, password }: Credentials): Promise<Session> => {
		clearErrors();
		const session = await login(email, password);
		// Without a text: the banner has a default one.
		if (!session) throw { errorType: FormSubmitErrorType.NetworkError };
		return session;
	};

	const handleSignedIn = (session: Session) => {
		recordEvent({
			name: LOGIN,
			customAttributes: { source: "brisko", using_auth0: false },
			sendToAmplitude: true,
		});
		void finishSignIn(session);
	};

	const startGoogle = async () => {
		clearErrors();
		setIsStartingGoogle(true);
		try {
			const answer = await google.signIn();
			if ("token" in answer) await signInWithGoogle(answer.token);
			if ("error" in answer) {
				recordErrorLog("Google sign-in failed", { reason: answer.error });
				const networkErrors = formatMessage(messages.googleLoginFailed);
				handleSubmitError({ errorType: FormSubmitErrorType.NetworkError, networkErrors });
			}
		} catch (error) {
			handleSubmitError(error as Parameters<typeof handleSubmitError>[0]);
		} finally {
			setIsStartingGoogle(false);
		}
	};

	const footer = (
		<LoginFooter
			setFooterHeight={setFooterHeight}
			googleSSOButtonVisibility={google.isAvailable() && !isKeyboardVisible}
			onGooglePress={startGoogle}
		/>
	);
	const isFooterInForm = Platform.OS === "android";
	return (
		<View
			style={[styles.screen, { paddingLeft: left, paddingRight: right, paddingBottom: bottom }]}
		>
			<Form<Credentials, Session>
				hasNothingToLose
				onSubmit={signIn}
				onSubmitSuccess={handleSignedIn}
				onSubmitError={handleSubmitError}
				bannerErrors={formBannerErrors}
				saveButtonLabel={formatMessage(messages.formSubmitButtonLabel)}
				saveButtonOffset={footerHeight}
				renderStickySection={(send, label, isSubmitting) => (
					<SubmitButton ref={submit} submit={send} label={label} isSubmitting={isSubmitting} />
				)}
				renderFooter={isFooterInForm ? footer : undefined}
			>
				<Content>
					<Heading level="title">{formatMessage(messages.loginHeader)}</Heading>
					{acceptedInvitation ? <Text>{formatMessage(messages.inviteAccepted)}</Text> : null}
				</Content>
				<CredentialsFormContent
					formUserErrors={formUserErrors}
					onSubmit={() => submit.current?.()}
				/>
			</Form>
			{isFooterInForm ? null : footer}
			{isStartingGoogle ? <FullScreenLoader text={formatMessage(messages.loadingItem)} /> : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
