import { useCallback, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ChecklistRow } from "@/components/ChecklistRow";
import { List, type ListItemProps } from "@/components/List";
import { buildThemedStyles, Divider, Heading } from "@/tessaline";
import { toSearchableText } from "@/utils/format";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import { TeamSearch } from "./TeamSearch";
import { ToggleSelectAll } from "./ToggleSelectAll";

export interface TeamUser {
	id: string;
	name: { full: string };
}

interface Row {
	id: string;
	primaryText: string;
}

/** Created once: on phones, each `localeCompare` creates its own, and the list is sorted again when a user is ticked. */
const collator = new Intl.Collator();

/** A row for each user, sorted by name. */
export const mapTeamMembers = (
	users: readonly TeamUser[],
	render: (row: Row) => React.ReactNode,
): ListItemProps[] =>
	users
		.map(({ id, name }) => ({ id, primaryText: name.full, sortKey: name.full.toLowerCase() }))
		.sort((one, other) => collator.compare(one.sortKey, other.sortKey))
		.map(({ id, primaryText }) => ({
			id,
			renderOverride: { data: { id, primaryText }, render },
		}));

interface TeamSelectorProps {
	users: readonly TeamUser[];
	/** The users' ids. */
	selectedUsers: readonly string[];
	setSelectedUsers: (ids: string[]) => void;
	enableSearch?: boolean;
	enableToggleAll?: boolean;
	/** Renders all rows, since the surrounding page scrolls them. */
	isPartOfPage?: boolean;
}

/** A checklist of team members. It scrolls by itself and needs a height, unless it is part of a page. */
export function TeamSelector({
	users,
	selectedUsers,
	setSelectedUsers,
	enableSearch = false,
	enableToggleAll = false,
	isPartOfPage = false,
}: TeamSelectorProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [term, setTerm] = useState("");
	const matchingUsers = useMemo(() => {
		const searchTerm = toSearchableText(term);
		return users.filter(({ name }) => toSearchableText(name.full).includes(searchTerm));
	}, [users, term]);

	const latestToggle = useLatest((id: string) => {
		const newIds = selectedUsers.includes(id)
			? selectedUsers.filter((selectedId) => selectedId !== id)
			: [...selectedUsers, id];
		setSelectedUsers(newIds);
	});
	// Stable, so that a press doesn't rerender all rows.
	const toggle = useCallback((id: string) => latestToggle.current(id), []);
	const rows = useMemo(() => {
		const selected = new Set(selectedUsers);
		return mapTeamMembers(matchingUsers, (row) => (
			<ChecklistRow
				id={row.id}
				label={row.primaryText}
				checked={selected.has(row.id)}
				onToggle={toggle}
			/>
		));
	}, [matchingUsers, selectedUsers, toggle]);
	const renderRows = () => {
		if (rows.length === 0) {
			return (
				<View style={styles.noResults}>
					<Heading level="subHeading">{formatMessage(messages.noResults)}</Heading>
				</View>
			);
		}
		if (!isPartOfPage) return <List key={term} items={rows} />;
		return rows.map(({ id, renderOverride }) => (
			<View key={id}>
				<Divider />
				{renderOverride?.render(renderOverride.data)}
			</View>
		));
	};
	return (
		<View style={[styles.selector, !isPartOfPage && styles.scrollable]}>
			{enableSearch ? <TeamSearch onSearch={setTerm} /> : null}
			{enableToggleAll ? (
				<ToggleSelectAll
					selectedUsers={selectedUsers}
					filteredUsers={matchingUsers.map(({ id }) => id)}
					setSelectedUsers={setSelectedUsers}
				/>
			) : null}
			{renderRows()}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	scrollable: { flex: 1, minHeight: 0 },
	selector: { width: "100%", backgroundColor: tokens["color-surface"] },
	noResults: { padding: tokens["space-base"] },
}));
