import { useIntl } from "react-intl";
import { View } from "react-native";
import { LimitedItemsList } from "@/components/LimitedItemsList";
import { useAuthorize } from "@/providers/Authorization";
import { ActionItem, buildThemedStyles, Card, Text } from "@/tessaline";
import { messages } from "./messages";

export interface TeamMember {
	id: string;
	name: string;
}

interface AssignedTeamCardProps {
	team?: readonly TeamMember[];
	/** "Team" by default. */
	title?: string;
	onPressEdit?: () => void;
	hideEdit?: boolean;
}

/** The team for a piece of work. Users who may change the schedule can edit it. */
export function AssignedTeamCard({
	team = [],
	title,
	onPressEdit,
	hideEdit = false,
}: AssignedTeamCardProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const isEditable = can("editSchedule") && !hideEdit;
	return (
		<View
			accessibilityLabel={formatMessage(messages.assignedTeamCardA11YLabel)}
			importantForAccessibility="no"
		>
			<Card testID="AssignTeamCard">
				<ActionItem
					icon="userSwitch"
					title={title ?? formatMessage(messages.assignedTeamTitle)}
					onPress={isEditable ? onPressEdit : undefined}
				>
					{team.length > 0 ? (
						<LimitedItemsList
							items={team}
							keyExtractor={({ id }) => id}
							renderItem={({ name }, index) => (
								<View style={index > 0 && styles.gap}>
									<Text>{name}</Text>
								</View>
							)}
						/>
					) : (
						<Text>{formatMessage(messages.unassigned)}</Text>
					)}
				</ActionItem>
			</Card>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ gap: { paddingTop: tokens["space-small"] } }));
