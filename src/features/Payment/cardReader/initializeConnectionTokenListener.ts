import { createGraphQLClient } from "@/graphql/clients";
import { cardReader } from "@/platform/cardReader";
import { CARD_READER_CONNECTION_TOKEN_QUERY } from "./documents";
import { sendReaderCommand } from "./readerCommands";

let isInstalled = false;
let client: ReturnType<typeof createGraphQLClient> | undefined;

/** Each connection to a reader needs a token of its own, so the service is asked every time. */
async function sendConnectionToken(): Promise<void> {
	client ??= createGraphQLClient();
	const { data } = await client.query({
		query: CARD_READER_CONNECTION_TOKEN_QUERY,
		fetchPolicy: "no-cache",
	});
	const token = data?.cardReaderConnectionToken?.secret;
	if (token) sendReaderCommand({ actionName: "onFetchConnectionTokenComplete", token });
}

/** Answers the card reader's requests for a token as long as the app runs, whichever screen is open. */
export function initializeConnectionTokenListener(): void {
	if (isInstalled) return;
	isInstalled = true;
	cardReader.listen(({ detail }) => {
		// Without a token the reader stops by itself and reports an error.
		if (detail.action === "fetchConnectionToken") sendConnectionToken().catch(() => undefined);
	});
}
