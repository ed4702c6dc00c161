import { useIntl } from "react-intl";
import { View } from "react-native";
import type { TeamMember } from "@/components/AssignedTeamCard";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { List } from "@/components/List";
import { open, USER_EDIT_PROFILE_ROUTE } from "@/navigation/routes";
import { ActionItem, buildThemedStyles, Content, Text } from "@/tessaline";
import { messages } from "../../messages";

/** The team's names. Pressing one opens the member's profile. */
export function ManageTeam({ teamMembers }: { teamMembers: TeamMember[] }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	if (teamMembers.length === 0)
		return (
			<Content>
				<Text align="center">{formatMessage(messages.noTeamMembers)}</Text>
			</Content>
		);
	return (
		<View style={styles.container}>
			<List
				items={teamMembers.map((member) => ({
					id: member.id,
					renderOverride: { data: member, render: renderTeamMember },
				}))}
				contentContainerStyle={styles.list}
			/>
		</View>
	);
}

const renderTeamMember = (member: TeamMember) => <TeamMemberRow {...member} />;

function TeamMemberRow({ id, name }: TeamMember) {
	const styles = useStyles();
	return (
		<View style={styles.row}>
			<ActionItem
				title={name}
				actionIcon="arrowRight"
				actionIconColour="subtle"
				onPress={() => open(USER_EDIT_PROFILE_ROUTE, { userId: id })}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	container: { flex: 1, paddingTop: tokens["space-base"] },
	// Leaves room for the "+" below the last row.
	list: { paddingBottom: QUICK_CREATE_SAFE_AREA },
	row: { backgroundColor: tokens["color-surface"] },
}));
