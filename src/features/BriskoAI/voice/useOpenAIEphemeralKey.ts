import { useEffect, useState } from "react";
import { authenticatedGetRequest } from "@/modules/Authentication/requests";
import { API_PATH_FOR_OPENAI_EPHEMERAL_KEY } from "../constants";

interface VoiceKey {
	apiKey?: string;
	isLoading: boolean;
	error?: Error;
}

/** The response contains a key that costs money: never log it, nor the details of a failure. */
async function ask(): Promise<string | undefined> {
	const { data } = await authenticatedGetRequest<{ value?: string }>(
		API_PATH_FOR_OPENAI_EPHEMERAL_KEY,
	);
	if (!data) throw new Error("No answer");
	return data.value;
}

let pending: Promise<string | undefined> | undefined;

/** Runs one request at a time; calls made meanwhile share its result. */
function requestKey(): Promise<string | undefined> {
	pending ??= ask().finally(() => {
		pending = undefined;
	});
	return pending;
}

/** A key for one voice conversation, requested on mount. */
export function useOpenAIEphemeralKey(): VoiceKey {
	const [key, setKey] = useState<VoiceKey>({ isLoading: true });
	useEffect(() => {
		requestKey().then(
			(apiKey) => setKey({ apiKey, isLoading: false }),
			() => setKey({ isLoading: false, error: new Error("Failed to fetch API key") }),
		);
	}, []);
	return key;
}
