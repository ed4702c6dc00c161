import { useEffect, useState } from "react";
import { authenticatedGetRequest } from "@/modules/Authentication/requests";
import { API_PATH_FOR_OPENAI_EPHEMERAL_KEY } from "../constants";

interface VoiceKey {
	apiKey?: string;
	isLoading: boolean;
	error?: Error;
}

/** The answer holds a key that costs money: neither it nor a failure's details are ever logged. */
async function ask(): Promise<string | undefined> {
	const { data } = await authenticatedGetRequest<{ value?: string }>(
		API_PATH_FOR_OPENAI_EPHEMERAL_KEY,
	);
	if (!data) throw new Error("No answer");
	return data.value;
}

let pending: Promise<string | undefined> | undefined;

/** One request at a time; whoever asks meanwhile gets the same answer. */
function requestKey(): Promise<string | undefined> {
	pending ??= ask().finally(() => {
		pending = undefined;
	});
	return pending;
}

/** A key for one voice conversation, asked for when the caller mounts. */
export function useOpenAIEphemeralKey(): VoiceKey {
	const [key, setKey] = useState<VoiceKey>({ isLoading: true });
	useEffect(() => {
		let isMounted = true;
		const set = (next: VoiceKey) => isMounted && setKey(next);
		requestKey().then(
			(apiKey) => set({ apiKey, isLoading: false }),
			() => set({ isLoading: false, error: new Error("Failed to fetch API key") }),
		);
		return () => {
			isMounted = false;
		};
	}, []);
	return key;
}
