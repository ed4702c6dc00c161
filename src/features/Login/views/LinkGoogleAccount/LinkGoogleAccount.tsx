import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Form } from "@/components/Form";
import { FullScreenLoader } from "@/components/FullScreenLoader";
import { commonMessages } from "@/intl";
import { type SignInError, useFormErrors } from "@/modules/Authentication/hooks";
import { useAuthenticationDispatch } from "@/modules/Authentication/state";
import {
	buildThemedStyles,
	Content,
	FormSubmitErrorType,
	Heading,
	InputPassword,
	InputText,
	Text,
} from "@/tessaline";
import { LinkedLogos } from "./LinkedLogos";
import { LinkGoogleAccountFooter } from "./LinkGoogleAccountFooter";
import { messages } from "./messages";
import { useLinkGoogleAccount } from "./useLinkGoogleAccount";

interface Credentials {
	login: string;
	password: string;
}

/** Links a Google account to an existing login, whose password the user enters. */
export function LinkGoogleAccount({ uid, authToken }: { uid: string; authToken: string }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { formBannerErrors, clearErrors, showErrors } = useFormErrors();
	const [isLinking, setIsLinking] = useState(false);
	const { linkGoogleAccount } = useLinkGoogleAccount();
	const dispatch = useAuthenticationDispatch();

	const linkAccounts = async ({ login, password }: Credentials) => {
		clearErrors();
		setIsLinking(true);
		try {
			const session = await linkGoogleAccount({ uid, authToken, login, password });
			// The banner then shows the same text as without a connection.
			if (!session) throw { errorType: FormSubmitErrorType.NetworkError };
		} finally {
			setIsLinking(false);
		}
	};
	const handleError = (error: SignInError) => {
		if (error.errorType === FormSubmitErrorType.NetworkError) {
			showErrors(formatMessage(messages.networkError));
			return;
		}
		showErrors(formatMessage(messages.serverValidationError), error.userErrors);
	};

	return (
		<View style={styles.screen}>
			{isLinking ? <FullScreenLoader /> : null}
			<Form<Credentials>
				hasNothingToLose
				onSubmit={linkAccounts}
				onSubmitSuccess={() => dispatch({ type: "GOOGLE_SSO_LINK_SUCCESS" })}
				onSubmitError={handleError}
				bannerErrors={formBannerErrors}
				saveButtonLabel={formatMessage(messages.linkAccountsButton)}
				renderFooter={<LinkGoogleAccountFooter />}
			>
				<LinkedLogos accessibilityLabel={formatMessage(messages.googleBriskoImage)} />
				<Content childSpacing="small">
					<Heading level="title">{formatMessage(messages.textAlmostDone)}</Heading>
					<Text>{formatMessage(messages.textFinishLinking)}</Text>
				</Content>
				<Content childSpacing="none">
					<InputText
						name="login"
						placeholder={formatMessage(commonMessages.inputEmail)}
						keyboard="email-address"
						autoCapitalize="none"
						autoCorrect={false}
						autoComplete="username"
						textContentType="username"
						validations={{ required: formatMessage(commonMessages.emailRequired) }}
					/>
					<InputPassword
						name="password"
						placeholder={formatMessage(commonMessages.inputPassword)}
						autoComplete="current-password"
						validations={{ required: formatMessage(commonMessages.passwordRequired) }}
					/>
				</Content>
			</Form>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
