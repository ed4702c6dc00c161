import { useIntl } from "react-intl";
import { View } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { List } from "@/components/List";
import { open, USER_EDIT_PROFILE_ROUTE } from "@/navigation/routes";
import { ActionItem, buildThemedStyles, Content, Text } from "@/tessaline";
import { messages } from "../../messages";

export interface TeamMember {
	id: string;
	name: string;
}

export function ManageTeam({ teamMembers }: { teamMembers: TeamMember[] | undefined }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	if (!teamMembers?.length)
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
					renderOverride: { data: member, render: renderMember },
				}))}
				contentContainerStyle={styles.rows}
			/>
		</View>
	);
}

const renderMember = (member: TeamMember) => <Member {...member} />;

function Member({ id, name }: TeamMember) {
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
	rows: { paddingBottom: QUICK_CREATE_SAFE_AREA },
	row: { backgroundColor: tokens["color-surface"] },
}));
