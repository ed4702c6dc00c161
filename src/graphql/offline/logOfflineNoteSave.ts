/** Seconds; a note that reaches the service later than this is reported. */
const NOTE_SAVE_THRESHOLD = 30;

interface NoteSave {
	tempCreatedAt: string;
	serverCreatedAt: string;
	recordOfflineNoteSave: (attributes: Record<string, string>) => void;
}

export function logOfflineNoteSave({
	tempCreatedAt,
	serverCreatedAt,
	recordOfflineNoteSave,
}: NoteSave): void {
	const seconds = Math.trunc((Date.parse(serverCreatedAt) - Date.parse(tempCreatedAt)) / 1000);
	if (seconds > NOTE_SAVE_THRESHOLD)
		recordOfflineNoteSave({
			source: "Note",
			time_in_seconds_until_server_saved: String(seconds),
		});
}
