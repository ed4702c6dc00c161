import { useEffect, useState } from "react";
import { authenticatedGetRequest } from "@/modules/Authentication/requests";
import { API_PATH_FOR_OPENAI_EPHEMERAL_KEY } from "../constants";

interface VoiceKey {
	apiKey?: string;
	isLoading: boolean;
	error?: Error;
}

/** The response contains a key that costs money: never log it, nor the details of a failure. */
async function fetchKey(): Promise<string | undefined> {
	const { data } = await authenticatedGetRequest<{ value?: string }>(
		API_PATH_FOR_OPENAI_EPHEMERAL_KEY,
	);
	if (!data) throw new Error("No answer");
	return data.value;
}

let pendingRequest: Promise<string | undefined> | undefined;

/** Runs one request at a time; calls made meanwhile share its result. */
function requestKey(): Promise<string | undefined> {
	pendingRequest ??= fetchKey().finally(() => {
		pendingRequest = undefined;
	});
	return pendingRequest;
}

/** A key for one voice conversation, requested on mount. */
export function useOpenAIEphemeralKey(): VoiceKey {
	const [voiceKey, setVoiceKey] = useState<VoiceKey>({ isLoading: true });
	useEffect(() => {
		requestKey().then(
			(apiKey) => setVoiceKey({ apiKey, isLoading: false }),
			() => setVoiceKey({ isLoading: false, error: new Error("Failed to fetch API key") }),
		);
	}, []);
	return voiceKey;
}
