import { View } from "react-native";
import { List } from "@/components/List";
import { open, USER_EDIT_PROFILE_ROUTE } from "@/navigation/routes";
import { ActionItem, buildThemedStyles, Text } from "@/tessaline";

export interface TeamMember {
	id: string;
	name: string;
	email?: string;
	phone?: string;
}

export function ManageTeam({ teamMembers }: { teamMembers: TeamMember[] | undefined }) {
	const styles = useStyles();
	if (!teamMembers) return <Text>No team memembers</Text>;
	return (
		<View style={styles.container}>
			<List
				items={teamMembers.map((member) => ({
					id: member.id,
					renderOverride: { data: member, render: renderMember },
				}))}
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
	row: { backgroundColor: tokens["color-surface"] },
}));
