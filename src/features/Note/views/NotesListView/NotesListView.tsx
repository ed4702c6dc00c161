import type { ComponentProps } from "react";
import { View } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { List } from "@/components/List";
import { type Note, NoteCard } from "@/components/NoteList";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { buildThemedStyles } from "@/tessaline";

type CardProps = ComponentProps<typeof NoteCard>;

interface NotesListViewProps extends Omit<CardProps, "note"> {
	notes: readonly Note[];
	loadingInitial: boolean;
	loadingNextPage: boolean;
	nextPage: () => void;
	refresh: () => Promise<unknown>;
}

export function NotesListView({
	notes,
	loadingInitial,
	loadingNextPage,
	nextPage,
	refresh,
	...card
}: NotesListViewProps) {
	const pull = usePullToRefresh(refresh);
	return (
		<List
			{...pull}
			items={notes.map((note) => ({
				id: note.id,
				hasOwnMargins: true,
				renderOverride: { data: { ...card, note }, render: renderNote },
			}))}
			loading={loadingInitial}
			fetchingMore={loadingNextPage}
			onFetchMore={nextPage}
			contentContainerStyle={clearOfButton}
		/>
	);
}

// Leaves room for the "+" below the last note.
const clearOfButton = { paddingBottom: QUICK_CREATE_SAFE_AREA };

const renderNote = (card: CardProps) => <NoteRow {...card} />;

function NoteRow(card: CardProps) {
	const styles = useStyles();
	return (
		<View style={styles.row}>
			<NoteCard {...card} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		paddingTop: tokens["space-small"],
		backgroundColor: tokens["color-surface--background"],
	},
}));
