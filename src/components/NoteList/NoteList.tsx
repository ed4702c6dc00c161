import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useIsMounted } from "@/hooks/useIsMounted";
import { useVoiceAIRefresh } from "@/hooks/useVoiceAIRefresh";
import { NOTE_UPSERT_ROUTE, NOTES_LIST_VIEW_ROUTE, open, push } from "@/navigation/routes";
import { Banner, Button, buildThemedStyles, Text } from "@/tessaline";
import { messages } from "./messages";
import { NoteCard } from "./NoteCard";
import {
	getNoteTypeFromObjectViewType,
	type HandleNoteError,
	type Note,
	type ObjectViewContext,
} from "./types";

/** The others are behind "View All". */
const MAX_VISIBLE_NOTES = 10;

interface NoteListProps {
	notes?: readonly Note[] | null;
	/** The number of all notes of the record. */
	notesCount?: number | null;
	writePermissions: boolean;
	emptyStateMessage: string;
	objectViewContext: ObjectViewContext;
	/** Refetches the screen's data. */
	refetch?: () => unknown;
}

const doNothing = () => undefined;

/** The latest notes of a record, and a button to write one. */
export function NoteList({
	notes,
	notesCount,
	writePermissions,
	emptyStateMessage,
	objectViewContext,
	refetch = doNothing,
}: NoteListProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [error, setError] = useState<string>();
	const navigation = useNavigation();
	const isMounted = useIsMounted();
	const handleNoteError: HandleNoteError = (text) => {
		const isSeen = isMounted() && navigation.isFocused();
		if (isSeen || !text) setError(text);
		return isSeen;
	};
	useVoiceAIRefresh(refetch);

	const openNoteForm = ({ autoOpenCamera }: { autoOpenCamera: boolean }) => {
		setError(undefined);
		open(NOTE_UPSERT_ROUTE, {
			objectViewContext,
			noteType: getNoteTypeFromObjectViewType(objectViewContext.type),
			handleNoteError,
			autoOpenCamera,
		});
	};
	const addPhotoLabel = formatMessage(messages.addPhotoButton);
	return (
		<View style={styles.list}>
			{!notes?.length ? (
				<View style={styles.empty}>
					<Text variation="subdued" align="center">
						{emptyStateMessage}
					</Text>
				</View>
			) : null}
			{writePermissions ? (
				<>
					{error ? <Banner type="error">{error}</Banner> : null}
					<View style={styles.buttons}>
						<View style={styles.addNote}>
							<Button
								label={formatMessage(messages.addNoteButton)}
								type="secondary"
								onPress={() => openNoteForm({ autoOpenCamera: false })}
							/>
						</View>
						<Button
							icon="camera"
							type="secondary"
							fullWidth={false}
							accessibilityLabel={addPhotoLabel}
							accessibilityHint={addPhotoLabel}
							onPress={() => openNoteForm({ autoOpenCamera: true })}
						/>
					</View>
				</>
			) : null}
			{notes?.slice(0, MAX_VISIBLE_NOTES).map((note) => (
				<NoteCard
					key={note.id}
					note={note}
					objectViewContext={objectViewContext}
					writePermissions={writePermissions}
					handleNoteError={handleNoteError}
				/>
			))}
			{(notesCount ?? 0) > MAX_VISIBLE_NOTES ? (
				<View style={styles.viewAll}>
					<Button
						label={formatMessage(messages.viewAllButton)}
						type="secondary"
						onPress={() => push(NOTES_LIST_VIEW_ROUTE, { objectViewContext, handleNoteError })}
					/>
				</View>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	list: { rowGap: tokens["space-small"], paddingBottom: tokens["space-base"] },
	empty: { paddingTop: tokens["space-base"], paddingHorizontal: tokens["space-base"] },
	buttons: {
		flexDirection: "row",
		columnGap: tokens["space-small"],
		paddingTop: tokens["space-base"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-small"],
	},
	addNote: { flex: 1 },
	viewAll: { paddingTop: tokens["space-small"], paddingHorizontal: tokens["space-base"] },
}));
