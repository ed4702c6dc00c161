import { memo, useMemo } from "react";
import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { type Note, NoteList, ObjectViewType } from "@/components/NoteList";
import { refreshControl, usePullToRefresh } from "@/hooks/usePullToRefresh";
import { buildThemedStyles } from "@/tessaline";
import { messages } from "./messages";

interface ClientNoteListProps {
	client: { id: string; name: string };
	notes?: readonly Note[];
	notesCount?: number;
	writePermissions: boolean;
	refetchClientAndNotes: () => unknown;
}

export const ClientNoteList = memo(function ClientNoteList({
	client,
	notes,
	notesCount,
	writePermissions,
	refetchClientAndNotes,
}: ClientNoteListProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const objectViewContext = useMemo(
		() => ({ id: client.id, type: ObjectViewType.Client }),
		[client.id],
	);
	const pull = usePullToRefresh(refetchClientAndNotes);
	return (
		<ScrollView refreshControl={refreshControl(pull)} contentContainerStyle={styles.content}>
			<NoteList
				notes={notes}
				notesCount={notesCount}
				writePermissions={writePermissions}
				emptyStateMessage={formatMessage(messages.noNotes, { clientTitle: client.name })}
				objectViewContext={objectViewContext}
				refetch={refetchClientAndNotes}
			/>
		</ScrollView>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	content: { paddingBottom: tokens["space-extravagant"] },
}));
