import { useIntl } from "react-intl";
import { View } from "react-native";
import { NewPasswordInput, PersonNameInput } from "@/components/AccountInputs";
import { Form } from "@/components/Form";
import { TOSFooter } from "@/components/TOSFooter";
import {
	buildThemedStyles,
	Content,
	type FormBannerErrors,
	type FormSubmitError,
} from "@/tessaline";
import { ProfileHeading } from "./components/ProfileHeading";
import { messages } from "./messages";

export interface Profile {
	name: string;
	password: string;
}

interface Props {
	company?: string;
	name?: string;
	bannerErrors?: FormBannerErrors;
	onAccept: (profile: Profile) => Promise<unknown>;
	onAccepted: (name: string) => void;
	onError: (error: Partial<FormSubmitError> | undefined) => void;
}

/** The invited user completes the profile that the business began. */
export function JoinTeam({ company, name, bannerErrors, onAccept, onAccepted, onError }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const continueLabel = formatMessage(messages.continue);
	return (
		<Form<Profile, string>
			initialValues={{ name, password: "" }}
			onSubmit={async (profile) => {
				await onAccept(profile);
				return profile.name;
			}}
			onSubmitSuccess={onAccepted}
			onSubmitError={onError}
			bannerErrors={bannerErrors}
			saveButtonLabel={continueLabel}
			renderFooter={
				<View style={styles.footer}>
					<TOSFooter
						translate
						buttonText={continueLabel}
						additionalText={formatMessage(messages.additionalTOSText)}
					/>
				</View>
			}
		>
			<ProfileHeading company={company} name={name} />
			<Content childSpacing="none">
				<PersonNameInput name="name" />
				<NewPasswordInput />
			</Content>
		</Form>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	// Keeps the terms near the button that accepts them.
	footer: { marginTop: "auto", padding: tokens["space-base"] },
}));
