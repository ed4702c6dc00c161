import { useIntl } from "react-intl";
import { View } from "react-native";
import { LINK_PLACEHOLDER, TextWithLink } from "@/components/TextWithLink";
import { buildThemedStyles, Card, Content, Heading } from "@/tessaline";
import { MANAGE_TEAM_SETTINGS } from "@/utils/links";
import type { DisplayPermissionSet } from "../../utils/displayPermissions";
import { messages } from "./messages";
import { PermissionRow } from "./PermissionRow";

/** What a new member may do, and where to change that. */
export function PermissionsCard({ permissionSet }: { permissionSet: DisplayPermissionSet }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { available, unavailable } = permissionSet.permissions;
	return (
		<Card header={{ title: formatMessage(messages.permissionsCardTitle) }}>
			<Content>
				<TextWithLink
					text={formatMessage(messages.newUsersMessage, { settingsLink: LINK_PLACEHOLDER })}
					link={formatMessage(messages.settingsLinkText)}
					url={MANAGE_TEAM_SETTINGS}
				/>
				<View style={styles.panel}>
					<Heading level="subHeading">{permissionSet.title}</Heading>
					{available.map((text) => (
						<PermissionRow key={text} permissionDisplayText={text} availabilityIcon="checkmark" />
					))}
					{unavailable.map((text) => (
						<PermissionRow key={text} permissionDisplayText={text} availabilityIcon="cross" />
					))}
				</View>
			</Content>
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	panel: {
		padding: tokens["space-base"],
		gap: tokens["space-small"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface--background"],
	},
}));
