import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import type { NoteType } from "@/components/NoteList";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import type { Coordinates } from "@/platform/location";
import { failureOrSuccessFromPromise } from "@/utils/result";
import { getNoteMutations } from "../utils/noteMutations";

/** Stores where a note was written. Never rejects. */
export function useNoteWaypoint({ noteType }: { noteType: NoteType }) {
	const [send, { loading }] = useMutation(getNoteMutations(noteType).createWaypoint);
	const createWaypoint = useCallback(
		(noteId: string, { latitude, longitude, accuracy }: Coordinates) => {
			const input = { accuracy, lat: String(latitude), lng: String(longitude) };
			const responsePromise = apolloFormSubmitPromise(() => send({ variables: { noteId, input } }));
			return failureOrSuccessFromPromise(responsePromise);
		},
		[send],
	);
	return { createWaypoint, loading };
}
