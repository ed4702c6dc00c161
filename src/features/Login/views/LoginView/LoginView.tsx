import { useRef, useState } from "react";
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
	type FormHandle,
	FormSubmitErrorType,
	Heading,
	Text,
	useKeyboardVisibility,
	useOnMount,
} from "@/tessaline";
import { LOGIN, recordEvent, VIEWED_PAGE } from "@/utils/analytics";
import { CredentialsFormContent } from "../../components/CredentialsFormContent";
import { LoginFooter } from "../../components/LoginFooter";
import { useGoogleButton } from "../../hooks/useGoogleButton";
import { useHandleFormError } from "../../hooks/useHandleFormError";
import { messages } from "../../messages";

interface Credentials {
	email: string;
	password: string;
}

/** Signs in with an e-mail address and a password, or with Google. */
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
	const { handleGooglePress, isSigningIn: isSigningInWithGoogle } = useGoogleButton({
		clearErrors,
		onError: handleSubmitError,
	});
	const formRef = useRef<FormHandle<Credentials>>(null);

	useOnMount(() => {
		recordEvent({
			name: VIEWED_PAGE,
			customAttributes: {
				source: "login",
				interaction: "Viewed Login screen",
				using_auth0: false,
			},
			sendToAmplitude: true,
		});
	});

	const signIn = async ({ email, password }: Credentials): Promise<Session> => {
		clearErrors();
		const session = await login(email, password);
		// Without a reason, the banner shows its default text.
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

	const footer = (
		<LoginFooter
			setFooterHeight={setFooterHeight}
			googleSSOButtonVisibility={google.isAvailable() && !isKeyboardVisible}
			onGooglePress={handleGooglePress}
		/>
	);
	// On Android the keyboard would lift a fixed footer into the space of the fields.
	const isFooterInForm = Platform.OS === "android";
	return (
		<View
			style={[styles.screen, { paddingLeft: left, paddingRight: right, paddingBottom: bottom }]}
		>
			<Form<Credentials, Session>
				hasNothingToLose
				formRef={formRef}
				onSubmit={signIn}
				onSubmitSuccess={handleSignedIn}
				onSubmitError={handleSubmitError}
				bannerErrors={formBannerErrors}
				saveButtonLabel={formatMessage(messages.formSubmitButtonLabel)}
				saveButtonOffset={footerHeight}
				renderFooter={isFooterInForm ? footer : undefined}
			>
				<Content>
					<Heading level="title">{formatMessage(messages.loginHeader)}</Heading>
					{acceptedInvitation ? <Text>{formatMessage(messages.inviteAccepted)}</Text> : null}
				</Content>
				<CredentialsFormContent
					formUserErrors={formUserErrors}
					onSubmit={() => void formRef.current?.submit()}
				/>
			</Form>
			{isFooterInForm ? null : footer}
			{isSigningInWithGoogle ? (
				<FullScreenLoader text={formatMessage(messages.loadingItem)} />
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
