import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, buildThemedStyles, Divider, Heading } from "@/tessaline";
import { messages } from "./messages";

interface ToggleSelectAllProps {
	/** All selected users, including those that aren't listed now. */
	selectedUsers: readonly string[];
	/** The users that are listed now. */
	filteredUsers: readonly string[];
	setSelectedUsers: (ids: string[]) => void;
}

/** The number of selected users, and a button that selects all listed ones. */
export function ToggleSelectAll({
	selectedUsers,
	filteredUsers,
	setSelectedUsers,
}: ToggleSelectAllProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const selectedIds = new Set(selectedUsers);
	const areAllSelected = filteredUsers.every((id) => selectedIds.has(id));
	const toggle = () => {
		const listedIds = new Set(filteredUsers);
		setSelectedUsers(
			areAllSelected
				? selectedUsers.filter((id) => !listedIds.has(id))
				: [...selectedUsers, ...filteredUsers.filter((id) => !selectedIds.has(id))],
		);
	};
	return (
		<View testID="toggleSelectAll">
			<View style={styles.bar}>
				<View style={styles.count}>
					<Heading level="subHeading">
						{formatMessage(messages.numberOfSelectedUsers, {
							numOfSelectedUsers: selectedUsers.length,
						})}
					</Heading>
				</View>
				{filteredUsers.length > 0 ? (
					<Button
						type="tertiary"
						size="small"
						fullWidth={false}
						label={formatMessage(
							areAllSelected ? messages.deselectAllTeamMembers : messages.selectAllTeamMembers,
						)}
						onPress={toggle}
					/>
				) : null}
			</View>
			<Divider />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	bar: {
		flexDirection: "row",
		alignItems: "center",
		minHeight: 56,
		paddingHorizontal: tokens["space-base"],
	},
	count: { flex: 1 },
}));
