import { useIntl } from "react-intl";
import { ErrorBanner } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { getNoteTypeFromObjectViewType, noteRights } from "@/components/NoteList";
import { useCollectionQuery } from "@/hooks/useCollectionQuery";
import { useRefetchAfterPause } from "@/hooks/useRefetchAfterPause";
import { useVoiceAIRefresh } from "@/hooks/useVoiceAIRefresh";
import { useParams } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { NOTES_QUERIES } from "../../utils/notesQueries";
import { messages } from "./messages";
import { NotesListView } from "./NotesListView";

/** All notes of a record, ten at a time. */
export function NotesListViewLoader() {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { objectViewContext, handleNoteError } = useParams("NotesListView");
	const { type, id: objectId } = objectViewContext;
	const { data, error, refresh, refreshInPlace, nextPage, ...list } = useCollectionQuery({
		query: NOTES_QUERIES[type],
		queryOptions: { variables: { objectId }, fetchPolicy: "cache-first" },
		getCollectionByPath: (result) => result.owner?.notes,
	});
	useVoiceAIRefresh(refresh);
	useRefetchAfterPause(refreshInPlace);
	return (
		<>
			<NavigationHeader title={formatMessage(messages.viewHeader)} />
			<ErrorBanner error={error} />
			<NotesListView
				notes={data?.owner?.notes.edges.map(({ node }) => node) ?? []}
				loadingInitial={list.loadingInitialContent}
				loadingNextPage={list.loadingNextPage}
				refresh={refreshInPlace}
				nextPage={nextPage}
				objectViewContext={objectViewContext}
				writePermissions={can(noteRights[getNoteTypeFromObjectViewType(type)])}
				handleNoteError={handleNoteError}
			/>
		</>
	);
}
