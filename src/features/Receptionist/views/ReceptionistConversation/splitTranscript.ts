import type { IntlShape } from "react-intl";
import { sharedMessages } from "../../messages";

const speakers = { "AI: ": sharedMessages.receptionist, "User: ": sharedMessages.client };
const isSpeakerMarker = (text: string): text is keyof typeof speakers => text in speakers;

/** Splits a transcript by speaker. Text before the first speaker is dropped. */
export function splitTranscript(transcript: string, format: IntlShape["formatMessage"]) {
	const pieces = transcript.split(/(AI: |User: )/);
	return pieces.flatMap((piece, index) =>
		isSpeakerMarker(piece)
			? [{ user: format(speakers[piece]), message: pieces[index + 1]?.trim() ?? "" }]
			: [],
	);
}
