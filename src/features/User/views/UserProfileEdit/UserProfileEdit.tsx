import { useIntl } from "react-intl";
import { View } from "react-native";
import { Form } from "@/components/Form";
import { InputPhoneNumber } from "@/components/InputPhoneNumber";
import { getErrorMessage } from "@/components/LoadAndError";
import { LINK_PLACEHOLDER, TextWithLink } from "@/components/TextWithLink";
import type { UserPermissionPreset } from "@/graphql/enums";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { DELETE_ACCOUNT_ROUTE, open } from "@/navigation/routes";
import { useRiskEvaluation } from "@/providers/RiskEvaluation";
import {
	ActionItem,
	buildThemedStyles,
	Card,
	Content,
	Divider,
	type FormSubmitError,
	Glimmer,
	InputText,
	isEmailAddress,
	showToast,
	Text,
} from "@/tessaline";
import { MANAGE_TEAM_SETTINGS } from "@/utils/links";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { usePasswordReset } from "../../hooks";
import { getRoleMessage } from "./getRoleMessage";
import { messages } from "./messages";
import { type ProfileValues, useProfileEdit } from "./useProfileEdit";

export interface EditedUser {
	id: string;
	name: { full: string };
	email?: { raw: string } | null;
	phone?: { raw: string } | null;
	isAccountOwner?: boolean;
	contactInfo?: { verifiedPhone: string | null } | null;
	twoFactorDetails?: { temporaryPhone: string | null } | null;
	permissionPreset?: UserPermissionPreset | null;
}

interface UserProfileEditProps {
	user: EditedUser;
	isRoleLoading: boolean;
	isEditingOwnProfile: boolean;
	onSubmitSuccess: () => void;
}

/** Digits with the usual separators. */
const isPhoneNumber = (text: string) => {
	const digits = text.replace(/\D/g, "").length;
	return /^\+?[\d\s().\-/]+$/.test(text.trim()) && digits >= 7 && digits <= 15;
};

export function UserProfileEdit({
	user,
	isRoleLoading,
	isEditingOwnProfile,
	onSubmitSuccess,
}: UserProfileEditProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { trackTextChange, trackFocusChange } = useRiskEvaluation();
	const { stored, bannerErrors, onSubmit, onSubmitError } = useProfileEdit(user);

	/** A stored value may stay as it is, even if it is empty. */
	const unlessStored =
		(field: keyof ProfileValues, isValid: (text: string) => boolean, message: string) =>
		(text: string) =>
			text === stored[field] || isValid(text) || message;
	const tracked = (field: keyof ProfileValues) => ({
		name: field,
		onChangeText: (text: string) => trackTextChange(field, text),
		onFocus: () => trackFocusChange(field, true),
		onBlur: () => trackFocusChange(field, false),
	});
	return (
		<Form<ProfileValues>
			record={user.id}
			initialValues={stored}
			bannerErrors={bannerErrors}
			saveButtonLabel={formatMessage(
				isEditingOwnProfile ? messages.saveButtonLabel : messages.saveManagedUserButtonLabel,
			)}
			showStickySaveButton
			onSubmit={onSubmit}
			onSubmitSuccess={onSubmitSuccess}
			onSubmitError={onSubmitError}
		>
			<Card>
				<Content>
					<View>
						<InputText
							{...tracked("name")}
							placeholder={formatMessage(messages.namePlaceholder)}
							autoCorrect={false}
							autoCapitalize="words"
							validations={{
								validate: (text: string) =>
									Boolean(text?.trim()) || formatMessage(messages.nameRequired),
							}}
						/>
						<InputText
							{...tracked("emailAddress")}
							placeholder={formatMessage(messages.emailAddressPlaceholder)}
							keyboard="email-address"
							autoCapitalize="none"
							autoCorrect={false}
							validations={{
								validate: unlessStored(
									"emailAddress",
									isEmailAddress,
									formatMessage(messages.validEmailRequired),
								),
							}}
						/>
						{/* If the number isn't loaded, an empty field would look like none. */}
						{user.phone === undefined ? null : (
							<InputPhoneNumber
								{...tracked("phoneNumber")}
								placeholder={formatMessage(messages.phoneNumberPlaceholder)}
								validations={{
									validate: unlessStored(
										"phoneNumber",
										isPhoneNumber,
										formatMessage(messages.validPhoneNumberRequired),
									),
								}}
							/>
						)}
					</View>
					<View style={styles.role}>
						<Text level="textSupporting" variation="subdued">
							{formatMessage(messages.roleLabel)}
						</Text>
						{user.permissionPreset !== undefined ? (
							<Text emphasis="strong">{formatMessage(getRoleMessage(user.permissionPreset))}</Text>
						) : isRoleLoading ? (
							<Glimmer width="60%" />
						) : null}
						<TextWithLink
							text={formatMessage(messages.customizePermissionsMessage, {
								permissionsLink: LINK_PLACEHOLDER,
							})}
							link={formatMessage(messages.permissionsLink)}
							url={MANAGE_TEAM_SETTINGS}
						/>
					</View>
				</Content>
			</Card>
			{isEditingOwnProfile ? <OwnAccount user={user} /> : null}
		</Form>
	);
}

/** Actions for the user's own account only. */
function OwnAccount({ user }: { user: EditedUser }) {
	const { formatMessage } = useIntl();
	const { handleReset } = usePasswordReset();
	const [reset] = useOneAtATime(async () => {
		try {
			await handleReset(user.id);
			const address = user.email?.raw ?? "";
			showToast({
				message: `${formatMessage(messages.passwordResetToast)}${address}`,
				bottomTabsVisible: true,
			});
		} catch (error) {
			if (!isDeviceOnline()) return showUnavailableNetworkAlert(formatMessage);
			const reason = getErrorMessage(error as FormSubmitError, formatMessage);
			showToast({ message: reason ?? "", bottomTabsVisible: true });
		}
	});
	return (
		<>
			<Divider size="largest" />
			<Card>
				<ActionItem
					title={formatMessage(messages.passwordChangeTitle)}
					onPress={() => void reset()}
				>
					<Text level="textSupporting" variation="subdued">
						{formatMessage(messages.passwordChangeMessage)}
					</Text>
				</ActionItem>
				{user.isAccountOwner ? (
					<>
						<Divider />
						<ActionItem
							title={formatMessage(messages.closeAccountTitle)}
							onPress={() => open(DELETE_ACCOUNT_ROUTE)}
						>
							<Text level="textSupporting" variation="subdued">
								{formatMessage(messages.closeAccountDescription)}
							</Text>
						</ActionItem>
					</>
				) : null}
			</Card>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	role: {
		padding: tokens["space-base"],
		gap: tokens["space-smaller"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface--background"],
	},
}));
