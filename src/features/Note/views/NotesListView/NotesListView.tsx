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
	...cardProps
}: NotesListViewProps) {
	const pullToRefresh = usePullToRefresh(refresh);
	return (
		<List
			{...pullToRefresh}
			items={notes.map((note) => ({
				id: note.id,
				hasOwnMargins: true,
				renderOverride: { data: { ...cardProps, note }, render: renderNote },
			}))}
			loading={loadingInitial}
			fetchingMore={loadingNextPage}
			onFetchMore={nextPage}
			contentContainerStyle={contentStyle}
		/>
	);
}

/** Leaves room for the "+" below the last note. */
const contentStyle = { paddingBottom: QUICK_CREATE_SAFE_AREA };

const renderNote = (cardProps: CardProps) => <NoteRow {...cardProps} />;

function NoteRow(cardProps: CardProps) {
	const styles = useStyles();
	return (
		<View style={styles.row}>
			<NoteCard {...cardProps} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		paddingTop: tokens["space-small"],
		backgroundColor: tokens["color-surface--background"],
	},
}));
