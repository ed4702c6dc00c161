import { useIntl } from "react-intl";
import { View } from "react-native";
import { LINK_PLACEHOLDER, TextWithLink } from "@/components/TextWithLink";
import { buildThemedStyles, Glimmer, Text } from "@/tessaline";
import { MANAGE_TEAM_SETTINGS } from "@/utils/links";
import { getRoleMessage } from "./getRoleMessage";
import { messages } from "./messages";
import type { EditedUser } from "./useEditedUser";

interface Props {
	permissionPreset: EditedUser["permissionPreset"];
	isRoleLoading: boolean;
}

/** The user's role, and where to change it. */
export function RoleInformation({ permissionPreset, isRoleLoading }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const isRoleKnown = permissionPreset !== undefined;
	return (
		<View style={styles.panel}>
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.roleLabel)}
			</Text>
			{isRoleKnown ? (
				<Text emphasis="strong">{formatMessage(getRoleMessage(permissionPreset))}</Text>
			) : null}
			{!isRoleKnown && isRoleLoading ? <Glimmer width="60%" /> : null}
			<TextWithLink
				text={formatMessage(messages.customizePermissionsMessage, {
					permissionsLink: LINK_PLACEHOLDER,
				})}
				link={formatMessage(messages.permissionsLink)}
				url={MANAGE_TEAM_SETTINGS}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	panel: {
		padding: tokens["space-base"],
		gap: tokens["space-smaller"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface--background"],
	},
}));
