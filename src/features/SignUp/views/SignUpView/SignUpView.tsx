import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { Platform, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Form } from "@/components/Form";
import type { RequestErrors } from "@/modules/Authentication/requests";
import { useAuthenticationDispatch } from "@/modules/Authentication/state";
import { LOGIN_ROUTE, open } from "@/navigation/routes";
import { buildThemedStyles, Content, Heading } from "@/tessaline";
import {
	CompanyNameField,
	EmailField,
	NameField,
	PasswordField,
} from "../../components/SignUpInputs";
import { type SignUpValues, useHandleFormError, useSignUp, useTrackingEvents } from "../../hooks";
import { messages } from "../../messages";
import { SignUpFooter } from "./SignUpFooter";

/** Creates an account and its owner. */
export function SignUpView() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { left, right } = useSafeAreaInsets();
	const [footerHeight, setFooterHeight] = useState(0);
	const { formUserErrors, formBannerErrors, clearErrors, handleSubmitError } = useHandleFormError();
	const { signUp } = useSignUp();
	const dispatch = useAuthenticationDispatch();
	const { trackViewedFirstScreen, trackSignUp } = useTrackingEvents();
	useEffect(() => trackViewedFirstScreen(), [trackViewedFirstScreen]);

	const footer = (
		<SignUpFooter
			setFooterHeight={setFooterHeight}
			// With new parameters, since an open login would otherwise go on saying that an invitation was accepted.
			handleLoginPress={() => open(LOGIN_ROUTE, {})}
		/>
	);
	// On Android the keyboard would lift a fixed footer into the space of the fields.
	const isFooterInForm = Platform.OS !== "ios";
	return (
		<View
			style={[styles.screen, { paddingLeft: left, paddingRight: right }]}
			testID="signup-first-view"
		>
			<Form<SignUpValues>
				onSubmit={(values) => {
					clearErrors();
					return signUp(values);
				}}
				onSubmitSuccess={() => {
					trackSignUp();
					dispatch({ type: "SIGN_UP_SUCCESS" });
				}}
				onSubmitError={handleSubmitError}
				bannerErrors={formBannerErrors}
				saveButtonLabel={formatMessage(messages.formSubmitButtonLabel)}
				saveButtonOffset={footerHeight}
				renderFooter={isFooterInForm ? footer : undefined}
			>
				<Content childSpacing="smaller">
					<Heading level="subHeading" variation="subdued">
						{formatMessage(messages.signUpSubHeader)}
					</Heading>
					<Heading level="title">{formatMessage(messages.signUpHeader)}</Heading>
				</Content>
				<SignUpFormContent formUserErrors={formUserErrors} />
			</Form>
			{isFooterInForm ? null : footer}
		</View>
	);
}

const SignUpFormContent = ({ formUserErrors }: { formUserErrors?: RequestErrors }) => (
	<Content childSpacing="none">
		<NameField />
		<CompanyNameField />
		<EmailField formUserErrors={formUserErrors} />
		<PasswordField />
	</Content>
);

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
